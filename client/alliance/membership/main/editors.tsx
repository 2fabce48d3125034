/** The two small windows in which a president writes. */
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Button, Buttons, Centre, Dialog, Line, Note, Price } from '#kit';
import { request } from '#net/request';
import { faultOfName, LONGEST_NAME, LONGEST_NOTICE, RENAMING_PRICE } from '#rules/alliance/membership';
import { itemType } from '#rules/items';
import { CountedField } from '../CountedField.tsx';

const ChangeButton = () => (
  <Buttons>
    <Button name="btn_change">更改</Button>
  </Buttons>
);

const renamePrefab = definePrefab('prefab/ui/lianmeng/UILianmengRename', ['box', 'btn_change'], () => (
  <Dialog title="联盟改名" gap="small">
    <Line>联盟名称：</Line>
    <CountedField name="box" placeholder="输入需要更改的名称" maxLength={LONGEST_NAME} />
    <Centre>
      <Note>改名消耗：</Note>
      <Price of={{ of: itemType.yxCoin, amount: RENAMING_PRICE, text: `×${RENAMING_PRICE}` }} />
    </Centre>
    <ChangeButton />
  </Dialog>
));

const noticePrefab = definePrefab('prefab/ui/lianmeng/UILianmengRenotice', ['box', 'btn_change'], () => (
  <Dialog title="修改公告" gap="small">
    <CountedField
      name="box"
      kind="lines"
      height={200}
      placeholder="欢迎新朋友加入，记得签到 打Boss。提升联盟技能"
      maxLength={LONGEST_NOTICE}
    />
    <ChangeButton />
  </Dialog>
));

const closeWith = (editor: UIController, tip: string) => () => {
  vv.configMgr.addTips(tip);
  editor.hide();
};

export class UI_LianmengRename extends UIController {
  readonly prefab = renamePrefab;

  protected override onCreated(): void {
    this.onButtons({ btn_change: this.rename });
  }

  private rename(): void {
    const name = this.nodes.box.getString();
    const fault = faultOfName(name);
    if (fault) vv.configMgr.addTips(fault);
    else if (Tool.isEnough([itemType.yxCoin, RENAMING_PRICE], true))
      request('ChangeLeagueName', { name }, closeWith(this, '改名成功'));
  }
}

export class UI_LianmengRenotice extends UIController {
  readonly prefab = noticePrefab;

  protected override onCreated(): void {
    this.onButtons({
      btn_change: () =>
        request(
          'ChangeLeagueNotice',
          { notice: this.nodes.box.getString() },
          closeWith(this, '修改公告成功'),
        ),
    });
  }
}
