/*
 * Lays out the seven-day sign-in: six equal boards for the first days, a wide one for the seventh,
 * and a drawer in which a general is chosen. Nothing here depends on the player's state. The
 * screen fills the nodes by name and by order, so the order of the days, faces and cards has to
 * match that of the rewards.
 */
import { definePrefab } from '#engine';
import {
  Board,
  Bubble,
  Button,
  Buttons,
  Centre,
  Column,
  Drawer,
  Figure,
  GeneralCard,
  Grid,
  ItemCell,
  Line,
  NamedCell,
  Page,
  Row,
  Showcase,
  Stamp,
  Tag,
} from '#kit';

/** 孟获, who was caught seven times before he gave in. */
const CAPTIVE = 35;
/**
 * Serves both as the numbers of the first six days and as the places of the six generals.
 */
const six = [1, 2, 3, 4, 5, 6];

/** `kelingqu` is the claim button, `ylq` the mark of a claimed day. */
const Day = ({ day }: { day: number }) => (
  <Board name={`item_day${day}`} column gap="hair" width={194} height={282} padding={[12, 12]}>
    <Line tone="strong" align="center">{`第${day}天`}</Line>
    <NamedCell name="reward" size="small" width={170} />
    <node height={84}>
      <Button name="kelingqu" size="small" colour="jade">领取</Button>
      <Stamp name="ylq">已领取</Stamp>
      <Line name="ahead" size="body" tone="soft" align="center">{`${'一二三四五六'[day - 1]}擒孟获`}</Line>
    </node>
  </Board>
);

// dprint-ignore
const names = ['words', 'label_day', 'days', 'item_day7', 'faces', 'kelingqu7', 'ylq7', 'choice', 'backdrop', 'generals', 'btn_close', 'btn_lingqu'] as const;

/**
 * `names` lists what the screen reaches directly. The parts within a day's board repeat six times
 * under the same names, so they are left out and looked up board by board.
 */
export const sevenDayPrefab = definePrefab('prefab/ui/sevenDay/UISevenDay', names, () => {
  // The parts of the seventh day carry a 7 in their names, which keeps them apart from those of
  // the other boards. Its whole board is a button as well, for looking at the generals before they
  // can be claimed.
  const page = (
    <Page title="七日签到" lively height="fit" gap="small">
      <Showcase colour="jade" picture="image/welfare/jungle" height={280}>
        <Figure general={CAPTIVE} x={-170} y={-4} width={230} height={230} />
        <Bubble name="words" width={310} x={120} y={44} />
        <Tag name="label_day" x={140} y={-92} />
      </Showcase>
      <Grid name="days" across={3}>{six.map((day) => <Day day={day} />)}</Grid>
      <Board name="item_day7" column gap="hair" button={1}>
        <Row height={76}>
          <Column gap="none" grow={1}>
            <Line tone="strong">第7天</Line>
            <Line size="body">从6名红将中任意挑选一名</Line>
          </Column>
          <Button name="kelingqu7" size="small" colour="jade">领取</Button>
          <Stamp name="ylq7">已领取</Stamp>
        </Row>
        <Centre name="faces" gap="hair">{six.map(() => <ItemCell size="tiny" />)}</Centre>
      </Board>
    </Page>
  );
  // Starts hidden, and serves both for looking and for claiming; the screen decides whether
  // `btn_lingqu` can be pressed.
  const choice = (
    <Drawer name="choice" title="从6名红将中任意挑选一名" close="btn_close" active={false}>
      <Grid name="generals" across={3} gap="medium" justify="center">
        {six.map((place) => <GeneralCard name={`item_general${place}`} size="large" button />)}
      </Grid>
      <Buttons>
        <Button name="btn_lingqu" size="large" colour="jade">就他了</Button>
      </Buttons>
    </Drawer>
  );
  // Catches taps outside the choice, which the screen takes as closing it. As a child of the
  // drawer it appears and goes with it.
  choice.addChild(<node name="backdrop" height={720} stretch={{ left: 0, right: 0, top: 0 }} button={1} />);
  // Added last, so that the drawer lies over the page.
  page.addChild(choice);
  return page;
});
