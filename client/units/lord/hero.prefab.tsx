/*
 * Lays out the lord's node tree: aura rings, body, life count, level, title and speech bubble,
 * stacked by `zIndex`. `hero.ts` instantiates it and reaches the parts by the names listed here.
 */
import { g_loadPrefab } from '#core/resPath';
import { definePrefab } from '#engine';
import { Bubble, Icon, Line } from '#kit';

/**
 * The keys are lord skill ids, since `showLevel` looks for `aura_` plus the id. They run in
 * ascending order, giving scales 1, 1.2 and 1.4.
 */
const auraColours = { 8: '#ff5a4a', 9: '#c77dff', 10: '#ffe27a' };

export const heroPrefab = definePrefab(
  g_loadPrefab.hero,
  ['aura', 'body', 'hp', 'zglv', 'chenhao', 'speek'],
  () => (
    <node>
      <node name="aura">
        {Object.entries(auraColours).map(([id, color], ring) => (
          <puppet name={`aura_${id}`} color={color} scale={1 + 0.2 * ring} active={false} />
        ))}
      </node>
      <puppet name="body" zIndex={1} />
      <node name="hp" x={78} y={44} zIndex={2}>
        <Icon of="heart" size={56} />
        <Line name="num" size="body" tone="cream" y={3}>x1</Line>
      </node>
      <Line name="zglv" size="body" tone="gold" align="center" y={-24} zIndex={2} />
      <node name="chenhao" zIndex={5} />
      <Bubble
        name="speek"
        tail="right"
        width={240}
        x={-84}
        y={184}
        anchor={[1, 0.5]}
        zIndex={6}
        active={false}
      />
    </node>
  ),
);
