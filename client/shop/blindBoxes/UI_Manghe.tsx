import { G } from '#core/G';
import { PDA } from '#core/PDA';
import { BaseUI } from '#core/screens/BaseUI';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { definePrefab, type Node, tween } from '#engine';
import {
  Bubble,
  Button,
  Centre,
  Column,
  emphasised,
  Figure,
  Heading,
  Icon,
  Keeper,
  Line,
  Note,
  Page,
  RoundButton,
  Row,
  setChildren,
  setLocked,
  Showcase,
  Tag,
} from '#kit';
import { claim } from '#net/claims';
import { refresh, request } from '#net/request';
import { generalOfType } from '#rules/items';
import { hasNoVideos } from '#rules/videos';
import { showReplyAward } from '#shared/activity/index';
import { featureServices } from '#shared/featureServices';
import { manghe } from './record.ts';
import { UI_ManghePreview } from './UI_ManghePreview.tsx';

/** The box on the main screen's button: it dozes in the clip "a1" and jumps in "a2". */
export const BOX_PUPPET = 'skeleton_data/manghe';

const prefab = definePrefab('prefab/ui/manghe/UIManghe', ['boxes', 'label_condition'], () => (
  <Page title="红卡盲盒" lively height="fit">
    <Showcase picture="image/welfare/booth" height={280}>
      <Keeper frame="blindBoxes/conjurer" x={170} y={-132} />
      <Bubble tail="right" width={320} x={-100} y={10}>
        {emphasised('都能开，*只能带走一个*。\n放心，都留了气孔。')}
      </Bubble>
    </Showcase>
    <Heading name="label_condition" />
    <Row name="boxes" justify="center" height={440} />
    <Note align="center">点一点开出的武将，看看盒里都有谁</Note>
  </Page>
));

const Place = ({ id, children }: { id: number; children: Node[] }) => (
  <Column name={`item${id - 1}`} width={194} gap="small">{children}</Column>
);

export class UI_Manghe extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.follow(['blindBoxIndex_change', 'gkNum_change'], this.draw);
    refresh('BlindBoxes');
  }

  private get condition(): string {
    return `通关${manghe.level}关可领取`;
  }

  private draw(): void {
    if (manghe.level === undefined) return this.hide();
    this.nodes.label_condition.setString(this.condition);
    const places = manghe.blindBoxData.map(([first], index) =>
      first ? this.openBox(index + 1, generalOfType(first)) : this.closedBox(index + 1)
    );
    setChildren(this.nodes.boxes, places);
  }

  private closedBox(id: number): Node {
    const box = <sprite frame={`blindBoxes/box${id}`} anchor={[0.5, 0]} y={-110} />;
    tween(box).delay(0.5 * id).to(0.08, { angle: 7 }).to(0.16, { angle: -7 }).to(0.08, { angle: 0 }).delay(
      2 - 0.5 * id,
    ).repeatForever().start();
    const needsVideo = !manghe.isFirstOpen() && !hasNoVideos(session.platformName);
    const button = <Button name="btn_open" width={186}>开盲盒</Button>;
    if (needsVideo)
      button.addChild(<Icon name="video" of="video" size={48} stretch={{ left: -10, top: -20 }} />);
    this.onButtonEvent(
      button,
      () => manghe.isFirstOpen() ? this.unpack(id) : X.lookVideoAd('开盲盒', () => this.unpack(id)),
    );
    return (
      <Place id={id}>
        <Showcase colour="blue" width={194} height={290}>{box}</Showcase>
        <Line tone="soft" align="center">红将盲盒</Line>
        <Centre>{button}</Centre>
      </Place>
    );
  }

  private openBox(id: number, general: number): Node {
    const isEarned = manghe.checkMainRed();
    const preview = (
      <Showcase name="preview" colour="red" width={194} height={290} button={0.97}>
        <Figure general={general} width={176} height={200} y={-24} />
        <Tag
          name="isNew"
          colour="jade"
          stretch={{ left: 12, top: 12 }}
          active={!PDA.General.isHaveThisGeneral(general)}
        >
          新
        </Tag>
      </Showcase>
    );
    const info = <RoundButton name="btn_info" sign="help" stretch={{ right: -4, top: -12 }} />;
    const claim = (
      <Button name={isEarned ? 'btn_lingqu' : 'btn_noLingqu'} colour={isEarned ? 'jade' : 'grey'} width={186}>
        领取
      </Button>
    );
    preview.addChild(info);
    setLocked(claim, !isEarned);
    this.onButtonEvent(preview, () => UI_ManghePreview.show({ mId: id }));
    this.onButtonEvent(info, () => featureServices.previewGeneral?.(general));
    this.onButtonEvent(claim, () => isEarned ? this.claim(id) : vv.configMgr.addTips(this.condition));
    return (
      <Place id={id}>
        {preview}
        <Line tone="strong" align="center">{G.gc.hero[general].name}</Line>
        <Centre>{claim}</Centre>
      </Place>
    );
  }

  private unpack(id: number): void {
    const isOpen = () => manghe.blindBoxData[id - 1].length > 0;
    claim('OpenBlindBox', { id }, isOpen, this.whileOpen(() => UI_ManghePreview.show({ mId: id })));
  }

  private claim(id: number): void {
    request('BlindBoxAward', { id }, showReplyAward);
  }
}
