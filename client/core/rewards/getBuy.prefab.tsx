import { definePrefab } from '#engine';
import { Art, Centre, Column, Feast, Line, Ribbon, TapHint } from '#kit';
import { Banner } from './pieces.tsx';

export const splashPrefab = definePrefab(
  'prefab/hall/getBuy',
  ['eff', 'get', 'typeName', 'wjskin', 'role', 'name', 'getAward', 'djdestroy', 'block'],
  () => (
    <Feast anywhere="block">
      <Banner name="eff" />
      <Column name="get" active={false}>
        <Art of="icon_gift" size={240} />
        <Line name="typeName" size="title" tone="gold" align="center" />
      </Column>
      <Column name="wjskin" active={false}>
        <node height={460}>
          <node y={-200} scale={2.6}>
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
