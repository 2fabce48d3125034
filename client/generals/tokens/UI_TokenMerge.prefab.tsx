import { G } from '#core/G';
import { definePrefab, type Point } from '#engine';
import { Art, Board, Button, Buttons, Centre, ItemCell, Note, Page, Showcase } from '#kit';
import { TOKENS_A_MERGE } from '#rules/generals/tokens';
import { SmallTokenList } from './pieces.tsx';

/** The places of the tokens around the middle of the forge, from the top on. */
export const slotPlaces = Array.from({ length: TOKENS_A_MERGE }, (_, index): Point => {
  const angle = 2 * Math.PI * index / TOKENS_A_MERGE;
  return { x: 180 * Math.sin(angle), y: 180 * Math.cos(angle) };
});

/** `kinds` is the row of all kinds of token, the lowest first. */
const names = ['result', 'kinds', 'slots', 'lingpai', 'list', 'btn_yjhc', 'btn_yjtj', 'btn_hc'] as const;

export const mergePrefab = definePrefab('prefab/ui/heroToken/UITokenMerge', names, () => (
  <Page title="令牌合成">
    <Showcase colour="amber" picture="image/tokens/forge" height={520}>
      <node y={-16}>
        <ItemCell name="result" size="large" />
        {slotPlaces.map((place) => <Art of="glass" width={100} height={100} {...place} />)}
        <node name="slots">{slotPlaces.map((place) => <ItemCell size="small" {...place} />)}</node>
        <puppet name="lingpai" active={false} />
      </node>
    </Showcase>
    <Note align="center">五合一；材料上洗练出的技能不会保留</Note>
    <SmallTokenList name="list" empty={{ title: '没有闲置的同种令牌' }} />
    <Board kind="deep" padding={[14, 12]}>
      <Centre name="kinds" gap="hair" grow={1}>
        {Object.values(G.gc.token).map(() => <ItemCell size="tiny" />)}
      </Centre>
    </Board>
    <Buttons>
      <Button name="btn_yjhc" colour="jade">一键合成</Button>
      <Button name="btn_yjtj" colour="blue">一键添加</Button>
      <Button name="btn_hc">合成</Button>
    </Buttons>
  </Page>
));
