/*
 * Lays out the attributes page: the stats with the attack formula, then the controls for rank and
 * level, and the general's saying at the foot. The growth column and the notOwned notice both take
 * the height that is left, so they would share it if both were active. The saying is filled by the
 * window itself, not by way of a list of stats.
 */
import {
  Bar,
  Board,
  Button,
  Buttons,
  Column,
  Empty,
  ItemCell,
  Line,
  Note,
  Prose,
  Row,
  Segment,
  Segments,
} from '#kit';
import { StatBoard, TabPage } from '../pieces.tsx';

/**
 * Spread into the list of the window's prefab. Each entry must match a name in the layout below,
 * or a dot such as rankRed.
 */
export const attributeNames = [
  'attributesPage',
  'stats',
  'saying',
  'growth',
  'notOwned',
  'rankCard',
  'rankTitle',
  'rankBar',
  'rankGift',
  'btn_jj',
  'rankRed',
  'btn_yj_5',
  'btn_yj_10',
  'btn_yj_50',
  'btn_yysj',
  'btn_sj',
  'btn_tp',
] as const;

/**
 * By the formula printed under the stats, a base attack of 1000 with a 50% bonus and 200 extra
 * gives 1000 x 1.5 + 200 = 1700.
 */
export const AttributesPage = () => (
  <TabPage name="attributesPage">
    <Column gap="hair">
      <StatBoard name="stats" />
      <Note align="center">攻击力=基础攻击力x(100%+攻击加成)+附加攻击力</Note>
    </Column>
    <Column name="growth" gap="small" grow={1}>
      <Board column grow={1} justify="center">
        <Row gap="medium">
          <ItemCell name="rankCard" size="small" />
          <Column gap="hair" grow={1}>
            <Line name="rankTitle" tone="strong" />
            <Bar name="rankBar" colour="amber" />
          </Column>
          <Button name="btn_jj" colour="jade" price="free" width={220} dot="rankRed">升阶</Button>
        </Row>
        <Prose name="rankGift" rich />
      </Board>
      <Segments>
        <Segment name="btn_yj_5">一键5级</Segment>
        <Segment name="btn_yj_10">一键10级</Segment>
        <Segment name="btn_yj_50">一键50级</Segment>
      </Segments>
      <Buttons>
        <Button name="btn_yysj" size="large" width={294} price="free" colour="jade">一键升级</Button>
        <Row>
          <Button name="btn_sj" size="large" width={294} price="free">升级</Button>
          <Button name="btn_tp" size="large" width={294} price="free">突破</Button>
        </Row>
      </Buttons>
    </Column>
    <Empty name="notOwned" title="未获得武将" words="获得这位武将后，才能升级和升阶。" grow={1} />
    <Note name="saying" align="center" />
  </TabPage>
);
