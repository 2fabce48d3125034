import { definePrefab } from '#engine';
import {
  Art,
  Board,
  Button,
  Buttons,
  Centre,
  Line,
  NamedCell,
  Page,
  Prose,
  Row,
  Showcase,
  SideButton,
} from '#kit';

/** `fangkuang` frames the day that can be claimed. */
const Day = ({ words }: { words: string }) => (
  <Board column gap="hair" grow={1} padding={[12, 8]}>
    <Line name="marker" align="center">{words}</Line>
    <Centre>
      <NamedCell name="first" size="small" width={176} />
    </Centre>
    <Centre>
      <NamedCell name="second" size="small" width={176} />
    </Centre>
    <Art name="fangkuang" of="halo" stretch />
  </Board>
);

export const boxPrefab = definePrefab(
  'prefab/uipre/UIxsfl',
  ['effect', 'tierTitle', 'describe', 'days', 'btn_generalInfo', 'btn_buy', 'btn_lq', 'btn_back'],
  () => (
    <Page title="首充福利" height="fit">
      <Showcase figure="effect" height={440} caption=" ">
        <sprite name="tierTitle" y={-178} zIndex={1} />
        <SideButton name="btn_generalInfo" icon="sword" stretch={{ right: 20, top: 20 }}>演示</SideButton>
      </Showcase>
      <Prose name="describe" rich align="center" />
      <Row name="days">
        {['第一天领取', '第二天领取', '第三天领取'].map((words) => <Day words={words} />)}
      </Row>
      <Buttons>
        <Button name="btn_buy" size="large" />
        <Button name="btn_lq" size="large" colour="jade" />
      </Buttons>
    </Page>
  ),
);
