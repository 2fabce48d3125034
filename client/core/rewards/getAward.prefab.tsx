/*
 * Lays out the reward popup: a banner, two areas for prizes, the buttons and a tap hint. Both the
 * centred `holder` and the scrolling `shelf` are declared, because the number of prizes decides at
 * run time which one is shown.
 */
import { definePrefab } from '#engine';
import { Button, Buttons, Centre, Feast, night, Scroll, TapHint } from '#kit';
import { Banner, PITCH } from './pieces.tsx';

export const rewardPrefab = definePrefab(
  'prefab/hall/getAward',
  ['effect', 'holder', 'award', 'shelf', 'content', 'btn_true', 'btn_double', 'brn_des', 'djdestroy'],
  () => (
    <Feast anywhere="brn_des" rays={false}>
      <Banner name="effect" />
      <Centre name="holder" height={131}>
        <node name="award" />
      </Centre>
      <Scroll name="shelf" fadeTo={night} height={PITCH}>
        <node name="content" />
      </Scroll>
      <Buttons>
        <Button name="btn_true" colour="jade">确定</Button>
        <Button name="btn_double">双倍领取</Button>
      </Buttons>
      <TapHint name="djdestroy" active={false} />
    </Feast>
  ),
);
