/*
 * Shows what a draw brought. `onCreated` unpacks the award into single souls and hands a lone one
 * to `showOne` and ten to `showTen`; both end in `land`, which builds the soul's node, slams it in
 * and plays its sound. `showTen` puts the souls on the fixed points in `stars`, either all at once
 * or as shooting stars that land in turn, each then joined to the next by a line.
 */
import { G } from '#core/G';
import { guideSteps } from '#core/guide';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, type Node, type Point, Puppet, tween, VIEW } from '#engine';
import { Beam, Column, Line, Note, Rays, Ribbon, slamIn, Veil } from '#kit';
import type { StarSoulData } from '#protocol/messages/common';
import { getAttrStr } from '#core/util/text';
import { colourOfLevel, shootStar } from './meteors.tsx';

const AURA = 'skeleton_data/mingwen';
const LANDING = 'skeleton_data/mingwen1';
/**
 * Indexed by `sType - 1`, since types count from 1. The level is appended to form the skin's name:
 * type 2 at level 5 gives `green5`.
 */
const hues = ['red', 'green', 'blue'];
/**
 * Serves both as the gap between two stars and as the time a line takes to grow. The two must stay
 * equal for a line to be complete just as the next star lands.
 */
const LINE_SECONDS = 0.1;
const FALL_SECONDS = 0.3;
/** From this level on a star lands with a flourish. */
const GREAT = 4;

/** The ten stars of the rooster: from the beak over comb, back and tail down to the feet and the breast. */
// dprint-ignore
const stars: Point[] = [
  [-275, 260], [-140, 420], [-60, 215], [85, 90], [160, 400], [285, 230], [250, -70], [90, -340], [-70, -180], [-240, 0],
].map(([x, y]) => ({ x, y }));

const lesson = guideSteps({ leave: 403 });

/** The star souls of an award, with an entry of its own for each piece. */
export const soulsOf = (award: readonly StarSoulData[]): StarSoulData[] =>
  award.flatMap((entry) => Array.from({ length: entry.sNum }, () => entry));

const resultPrefab = definePrefab('prefab/ui/zhaomu/UIGetXinghun', [
  'bg',
  'panel_one',
  'panel_ten',
  'rooster',
  'lb',
], () => (
  <Veil shade={1} clips>
    <sprite name="bg" frame="image/astrology/sky" {...VIEW} button={1} />
    <node name="panel_one" y={120} active={false} />
    <node name="panel_ten" y={-10} active={false}>
      <sprite name="rooster" frame="image/astrology/rooster" zIndex={-2} opacity={0} />
    </node>
    <Ribbon colour="gold" width={400} y={660}>星魂降世</Ribbon>
    <Line name="lb" size="body" tone="cream" align="center" y={-600}>点击空白区域关闭</Line>
  </Veil>
));

/**
 * Returns the node at once, while skin and animation are set when the puppet has loaded. A looping
 * puppet stays; a single run destroys its own node at the end, so the landing flash leaves nothing
 * behind.
 */
function play(path: string, skin: string, loops: boolean): Node {
  const node = <puppet />;
  node.require(Puppet).load(path, (puppet) => {
    puppet.setSkin(skin);
    puppet.setAnimation(0, 'a1', loops);
    if (!loops) puppet.onComplete = () => node.destroy();
  });
  return node;
}

function StarSoul({ of: { sID, sType, sLv }, name }: { of: StarSoulData; name: string }): Node {
  const icon = <sprite width={92} height={92} />;
  Tool.setMingwenIcon(icon, sID);
  return (
    <node name={name}>
      {sLv >= GREAT && <Rays size={420} color={colourOfLevel(sLv)} />}
      {play(AURA, `${hues[sType - 1]}${sLv}`, true)}
      {icon}
      <Line size="body" tone="cream" colour={G.const.MingwenLableColor[sType]} align="center" y={-78}>
        {`${G.gc.davids[sID].name}${sLv}级`}
      </Line>
      {play(LANDING, `t${sLv}`, false)}
    </node>
  );
}

/** The result of a draw: one great star, or ten that are joined into a constellation. */
export class UI_GetXinghun extends UIController<{ award: StarSoulData[]; isSkipAnima: boolean }> {
  readonly prefab = resultPrefab;

  protected override getRes(): string[] {
    return [AURA, LANDING];
  }

  protected override onCreated(): void {
    // There are only ten places, so further souls are cut off; without the cut `stars[index]`
    // would be undefined for an eleventh.
    const souls = soulsOf(this.data.award).slice(0, stars.length);
    this.onButtons({ bg: this.hide });
    if (souls.length === 1) this.showOne(souls[0]);
    else this.showTen(souls);
    lesson.leave.offer(this.nodes.lb);
  }

  protected override onDispose(): void {
    // Done on disposal rather than in the button's handler, so the guide's step is finished
    // however the screen comes to close.
    lesson.leave.done();
  }

  private showOne(soul: StarSoulData): void {
    const { panel_one } = this.nodes;
    panel_one.active = true;
    panel_one.addChild(<Rays size={1300} color={colourOfLevel(soul.sLv)} />);
    this.land(panel_one.addChild(<node scale={2.1} />), soul, 'mingwen');
    panel_one.addChild(
      <Column width={400} gap="hair" y={-270}>
        {getAttrStr(G.gc.davids[soul.sID]).map((line) => (
          <Note size="headline" tone="cream" align="center">{line}</Note>
        ))}
      </Column>,
    );
  }

  /**
   * With the animation skipped `step` is 0 and each star lands within the loop itself. Otherwise
   * star `index` starts after `index * 0.1` seconds and falls for 0.3, so the tenth lands at about
   * 1.2 seconds.
   */
  private showTen(souls: readonly StarSoulData[]): void {
    const { panel_ten, rooster } = this.nodes;
    const step = this.data.isSkipAnima ? 0 : LINE_SECONDS;
    panel_ten.active = true;
    souls.forEach((soul, index) => {
      const to = stars[index];
      // The line to the next star starts when this one lands. The first star lands at 0.3 seconds
      // and its line is full at 0.4, when the second lands. The last star has no successor and
      // draws none.
      const landed = () => {
        this.land(panel_ten.addChild(<node {...to} />), soul, `mingwen${index + 1}`);
        if (index + 1 < souls.length) this.drawLine(index, step);
      };
      if (!step) return landed();
      shootStar(panel_ten, {
        level: soul.sLv,
        angle: 62,
        distance: 700,
        to,
        delay: index * step,
        seconds: FALL_SECONDS,
        landed,
      });
    });
    // The rooster fades in behind the stars after `step * souls.length`, which is 1 second for
    // ten, or straight away when skipped.
    tween(rooster).delay(step * souls.length).to(0.8, { opacity: 255 }).start();
  }

  private land(place: Node, soul: StarSoulData, name: string): void {
    slamIn(place.addChild(<StarSoul of={soul} name={name} />));
    vv.gameMgr.playEffect(soul.sLv >= GREAT ? 'sound/greatStarLands' : 'sound/starLands');
  }

  /**
   * Line `index` joins star `index` to the one after it, so the caller must make sure that there
   * is one. Ten stars give `guang_line1` to `guang_line9`. With 0 seconds the line stands at full
   * length from the start; otherwise it begins at no width and grows.
   */
  private drawLine(index: number, seconds: number): void {
    const line = this.nodes.panel_ten.addChild(
      <Beam
        name={`guang_line${index + 1}`}
        from={stars[index]}
        to={stars[index + 1]}
        color="#dff3ff"
        opacity={170}
        scaleX={seconds ? 0 : 1}
        zIndex={-1}
      />,
    );
    if (seconds) tween(line).to(seconds, { scaleX: 1 }).start();
  }
}
