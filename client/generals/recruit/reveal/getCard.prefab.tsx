/*
 * Builds the node tree of the reveal and holds the coordinates that its code uses to place cards,
 * title and buttons. The `tenSlots` count outwards from the middle: the outer columns stand at x
 * -224 and 224 with y 276, 0 and -276, the middle one at x 0 with y from 414 down to -414.
 */
import { definePrefab, type Point } from '#engine';
import { Buttons, Confetti, Rays, Ribbon, TapHint, Veil } from '#kit';
import { Deck } from '../Deck.tsx';
import { DrawButton } from '#shared/generals/recruitHall';

/** The places of ten cards: three columns of 3, 4 and 3. */
export const tenSlots: Point[] = [3, 4, 3].flatMap((count, column) =>
  Array.from({ length: count }, (_, row) => ({ x: 224 * (column - 1), y: 276 * ((count - 1) / 2 - row) }))
);

/** How far above the cards' middle the title stands, and the rest below it. */
export const margins = {
  one: { title: 385, saying: -345, buttons: -470 },
  ten: { title: 625, buttons: -640 },
};

/**
 * `bg` holds what shakes together, while `ngeneral` stays outside it, so that a general can be
 * shown with `bg` switched off. `btn_true` must start inactive, because its active state also
 * tells whether taps count.
 */
export const revealPrefab = definePrefab(
  'prefab/hall/getCard',
  [
    'hbg',
    'bg',
    'deck',
    'title',
    'lights',
    'cards',
    'confetti',
    'btn_true',
    'btn_once',
    'btn_ten',
    'ngeneral',
    'flashes',
  ],
  () => (
    <Veil shade={1} clips>
      <node name="hbg" stretch button={1} />
      <node name="bg" y={70}>
        <Rays size={2000} />
        <node name="lights" />
        <node name="confetti" y={-70} active={false}>
          <Confetti />
        </node>
        <Deck name="deck" active={false} />
        <Ribbon name="title" colour="gold" width={400} active={false} />
        <node name="cards" />
        <node name="btn_true" width={660} height={98} active={false}>
          <Buttons gap="large">
            <DrawButton name="btn_once" colour="jade" tokens={1}>再来一发</DrawButton>
            <DrawButton name="btn_ten" tokens={10}>再来十发</DrawButton>
          </Buttons>
          <TapHint />
        </node>
      </node>
      <node name="ngeneral" />
      <node name="flashes" stretch />
    </Veil>
  ),
);
