import {
  Bar,
  Board,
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
import { CostButton, StatBoard, TabPage } from '../pieces.tsx';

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
          <CostButton name="btn_jj" colour="jade" width={220} red="rankRed">升阶</CostButton>
        </Row>
        <Prose name="rankGift" rich />
      </Board>
      <Segments>
        <Segment name="btn_yj_5">一键5级</Segment>
        <Segment name="btn_yj_10">一键10级</Segment>
        <Segment name="btn_yj_50">一键50级</Segment>
      </Segments>
      <Buttons>
        <CostButton name="btn_yysj" colour="jade">一键升级</CostButton>
        <Row>
          <CostButton name="btn_sj">升级</CostButton>
          <CostButton name="btn_tp">突破</CostButton>
        </Row>
      </Buttons>
    </Column>
    <Empty name="notOwned" title="未获得武将" words="招募到这位武将，才能升级和升阶。" grow={1} />
    <Note name="saying" align="center" />
  </TabPage>
);
