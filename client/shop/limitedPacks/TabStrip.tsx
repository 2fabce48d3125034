/** The families' tabs, on a strip that is dragged, or sent to either end by its arrows. */
import { Tool } from '#core/Tool';
import { type Node, ScrollView } from '#engine';
import { gaps, RoundButton, Tab, Tabs, Tag } from '#kit';
import { families } from './families.tsx';

const WIDTH = 608;
const HEIGHT = 112;
const TAB_WIDTH = 152;
const ARROW_ROOM = 68;
const TABS_IN_VIEW = 3;

export function TabStrip({ name }: { name: string }): Node {
  const tabs = (
    <Tabs name="tabs" height={HEIGHT} padding={[28, 0, 0, 0]}>
      {families.map(({ tab, caption }) => {
        const button = <Tab name={tab} width={TAB_WIDTH} grow={0}>{caption}</Tab>;
        button.addChild(<Tag name="marker" colour="blue" y={50} />);
        return button;
      })}
    </Tabs>
  );
  const strip = new ScrollView(tabs, 'horizontal');
  const arrow = (button: string, sign: 'back' | 'next', side: number) => {
    const round = <RoundButton name={button} sign={sign} x={284 * side} y={-14} />;
    Tool.setBreathingAnim(round);
    Tool.setClickEvent(round, () => strip.scrollTo(side > 0 ? strip.maxOffset : 0, 0.1));
    return round;
  };
  return (
    <node name={name} height={HEIGHT}>
      <node name="strip" width={WIDTH} height={HEIGHT} use={strip} />
      {arrow('btn_left', 'back', -1)}
      {arrow('btn_right', 'next', 1)}
    </node>
  );
}

/** Fits the arrows to the number of tabs. A few tabs share the whole width; more of them need the arrows. */
export function fitTabStrip(node: Node): void {
  const { strip, tabs, btn_left, btn_right } = node.nameMap();
  const shown = tabs.children.filter(({ active }) => active);
  const scrolls = shown.length > TABS_IN_VIEW;
  btn_left.active = btn_right.active = scrolls;
  strip.width = scrolls ? WIDTH - 2 * ARROW_ROOM : WIDTH;
  for (const tab of shown) tab.width = scrolls ? TAB_WIDTH : (WIDTH + gaps.hair) / shown.length - gaps.hair;
}
