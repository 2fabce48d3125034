/*
 * Lays out the splash after a purchase. A trophy with a title, a figure with its name, and an
 * empty place for a prize share one window and start inactive, so that each `init…` switches on
 * just the part it fills. The tap hint starts hidden too.
 */
import { definePrefab } from '#engine';
import { Art, Centre, Column, Feast, Line, Ribbon, TapHint } from '#kit';
import { Banner } from './pieces.tsx';

export const splashPrefab = definePrefab(
  'prefab/hall/getBuy',
  ['eff', 'get', 'typeName', 'wjskin', 'role', 'name', 'getAward', 'djdestroy', 'block'],
  () => (
    <Feast anywhere="block" rays={false}>
      <Banner name="eff" />
      <Column name="get" active={false}>
        <Art of="trophy_gift" size={260} />
        <Line name="typeName" size="title" tone="gold" align="center" />
      </Column>
      <Column name="wjskin" active={false}>
        <node height={420}>
          <node y={-180} scale={2.2}>
            <puppet name="role" />
          </node>
        </node>
        <Centre>
          <Ribbon name="name" colour="gold" />
        </Centre>
      </Column>
      <node name="getAward" height={250} active={false} />
      <TapHint name="djdestroy" active={false} />
    </Feast>
  ),
);
