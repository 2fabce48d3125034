import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import {
  Board,
  Button,
  Column,
  Dialog,
  Figure,
  GeneralCard,
  Heading,
  Icon,
  Line,
  Note,
  Showcase,
} from '#kit';

/** The generals of the two examples: one whom a friend would lend, and one whom he would borrow. */
const samples = { theirs: 10, own: 6 };

const Loan = ({ general, words, deed }: { general: number; words: string; deed: string }) => (
  <Board gap="medium" padding={[12, 20]}>
    <GeneralCard size="small" of={{ id: general }} />
    <Column grow={1}>
      <Line>{words}</Line>
    </Column>
    <Button size="small" colour="grey">{deed}</Button>
  </Board>
);

const prefab = definePrefab('prefab/uipre/UIFriendGeneral', [], () => (
  <Dialog title="好友武将" gap="small">
    <Showcase colour="jade" width={536} height={260} caption="武将最大申请数量：5/5">
      <Figure general={samples.theirs} width={190} height={170} x={-128} y={26} />
      <Icon of="friend" size={84} y={20} />
      <Figure general={samples.own} width={190} height={170} x={128} y={26} scaleX={-1} />
    </Showcase>
    <Heading>好友的武将</Heading>
    <Loan general={samples.theirs} words="拥有者：" deed="申请" />
    <Heading>我的武将</Heading>
    <Loan general={samples.own} words="已申请人数：1" deed="借出" />
    <Note align="center">借将如借书，记得还。</Note>
  </Dialog>
));

/** The layout for lending generals to friends. The game has no such loans, so nothing opens or fills it. */
export class UIFriendGeneral extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
}
