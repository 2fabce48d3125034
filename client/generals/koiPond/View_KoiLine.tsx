import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { STEP_OF_FREEDOM } from '#core/guide';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab, tween } from '#engine';
import { Art, Board, Column, Line, Note, Row } from '#kit';
import { NO_KOI, POND_CLOSED } from '#rules/generals/koiPond';
import { koiEvents, UIxyc } from './UIxyc.tsx';

const CARD_SHOP = 20002;

const linePrefab = definePrefab('prefab/ui/zhaomu/ViewKoiLine', ['btn_jlc', 'koi', 'jlwj', 'red'], () => (
  <Board kind="glass" width={712} y={-286} gap="hair" padding={[0, 8]}>
    <node name="btn_jlc" width={96} height={96} button={0.9}>
      <sprite name="koi" frame="image/koi/leaping" width={84} height={84} y={16} />
      <Line size="note" tone="gold" align="center" y={-28}>锦鲤池</Line>
    </node>
    <Column gap="none" grow={1}>
      <Row>
        <Line tone="cream">锦鲤武将:</Line>
        <Line name="jlwj" tone="gold" />
        <Art name="red" of="call" />
      </Row>
      <Note tone="cream">提示:所有武将获取之后均可在招募和锦鲤池中获取</Note>
    </Column>
  </Board>
));

function enterPond(): void {
  const { xycWj, guideNum } = g_DataMgr.pinfo;
  if (xycWj !== POND_CLOSED && guideNum >= STEP_OF_FREEDOM) return UIxyc.show();
  UI_Alert.show({
    title: '提示',
    content: '<b>成为尊享特权金卡用户即可开启锦鲤池功能，是否前往购买</b>',
    showCancel: true,
    cbClick: (ok) => ok && Tool.jumpTo(CARD_SHOP),
  });
}

/** Names the koi general on the recruit page, and leads to the pond. */
export class View_KoiLine extends UIController {
  readonly prefab = linePrefab;
  override readonly isView = true;

  protected override onCreated(): void {
    tween(this.nodes.koi).delay(2.4).to(0.12, { angle: 14 }).to(0.2, { angle: -8 }).to(0.2, { angle: 0 })
      .repeatForever().start();
    this.onButtons({ btn_jlc: enterPond });
    this.follow(koiEvents, this.updataShowXYC);
  }

  private updataShowXYC(): void {
    const { jlwj, red } = this.nodes;
    const { xycWj } = g_DataMgr.pinfo;
    red.active = xycWj === NO_KOI;
    jlwj.active = !red.active;
    jlwj.setString(G.gc.hero[xycWj]?.name ?? '未开启');
  }
}
