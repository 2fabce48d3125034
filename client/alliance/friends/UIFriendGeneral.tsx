import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Board, Button, Column, Dialog, GeneralCard, Line, Note } from '#kit';

const SAMPLE_GENERAL = 8;

const loan = (words: string, deed: string) => (
  <Board gap="medium">
    <GeneralCard size="small" of={{ id: SAMPLE_GENERAL }} />
    <Column grow={1}>
      <Note>{words}</Note>
    </Column>
    <Button size="small" colour="grey">{deed}</Button>
  </Board>
);

const prefab = definePrefab('prefab/uipre/UIFriendGeneral', [], () => (
  <Dialog title="好友武将">
    <Line align="center">武将最大申请数量：5/5</Line>
    {loan('拥有者：', '申请')}
    {loan('已申请人数：1', '借出')}
  </Dialog>
));

/** The layout for lending generals to friends. The game has no such loans, so nothing opens or fills it. */
export class UIFriendGeneral extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
}
