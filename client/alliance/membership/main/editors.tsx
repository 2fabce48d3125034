/** The two small windows in which a president writes. */
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Button, Buttons, Centre, Dialog, Line, Note, Price } from '#kit';
import { request } from '#net/request';
import { faultOfName, LONGEST_NAME, LONGEST_NOTICE, RENAMING_PRICE } from '#rules/alliance/membership';
import { itemType } from '#rules/items';
import { alliance } from '#shared/alliance/index';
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

/**
 * An editor closes on the reply, whose text the server may have changed. If the reply was lost, it closes once the
 * alliance has its text, or another than before: the window below fetches that anew.
 */
abstract class Editor extends UIController {
  abstract readonly field: 'name' | 'notice';
  /** The text that the server was asked to take, and the one that it was to replace. */
  private asked: { text: string; former: string } | undefined = undefined;

  protected override onCreated(): void {
    this.onButtons({ btn_change: this.change });
    this.follow(
      ['name_change', 'notice_change', 'leagueUserData_change'],
      () => this.isAnswered() && this.hide(),
    );
  }

  private isAnswered(): boolean {
    const { asked } = this;
    const text = alliance[this.field];
    return !!asked && (text === asked.text || text !== asked.former);
  }

  protected abstract change(): void;

  protected expect(text: string): void {
    this.asked = { text, former: alliance[this.field] };
  }

  protected succeed(tip: string): void {
    vv.configMgr.addTips(tip);
    this.hide();
  }
}

export class UI_LianmengRename extends Editor {
  readonly prefab = renamePrefab;
  readonly field = 'name';

  protected change(): void {
    const name = this.nodes.box.getString();
    const fault = faultOfName(name);
    if (fault) return vv.configMgr.addTips(fault);
    if (!Tool.isEnough([itemType.yxCoin, RENAMING_PRICE], true)) return;
    this.expect(name);
    request('ChangeLeagueName', { name }, () => this.succeed('改名成功'));
  }
}

export class UI_LianmengRenotice extends Editor {
  readonly prefab = noticePrefab;
  readonly field = 'notice';

  protected change(): void {
    const notice = this.nodes.box.getString();
    this.expect(notice);
    request('ChangeLeagueNotice', { notice }, () => this.succeed('修改公告成功'));
  }
}
