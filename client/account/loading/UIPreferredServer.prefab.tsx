/*
 * Lays out the screen for choosing a server and the two kinds of cell that fill it. The page sets
 * a narrow list, `list`, beside a wide one, `scroll_server`; UIPreferredServer fills the first
 * with `regionCell` and the second with `serverCell`. The string arrays hold the node names
 * through which that controller reaches the markup, so a node renamed here must be renamed in both
 * places.
 */
import { definePrefab, Prefab } from '#engine';
import { Board, Button, Centre, Column, Line, List, Note, Page, Poster, Row, Tag } from '#kit';

export const serverListPrefab = definePrefab(
  'prefab/hall/UIPreferredServer',
  ['list', 'scroll_server'],
  () => (
    <Page title="选择服务器" height={1060}>
      <Poster colour="jade" general={26} title="天下棋盘" words={'新服的鸡嫩，\n老服的鸡精。'} />
      <Row grow={1} align="stretch" gap="small">
        <Board kind="deep" column padding={12} width={184}>
          <List name="list" />
        </Board>
        <List name="scroll_server" grow={1} empty={{ title: '这里还空着', words: '从左边选一个大区吧' }} />
      </Row>
    </Page>
  ),
);

export const regionCell = new Prefab(['btn_region'], () => (
  <Centre name="itemRegion" height={76}>
    <Button name="btn_region" size="small" grow={1} />
  </Centre>
));

/**
 * `label_norole` shares its row with the two role labels: drawServer shows either the one or the
 * pair, so they don't compete for the width.
 */
export const serverCell = new Prefab(
  [
    'name',
    'new_server',
    'txt_full',
    'opentime',
    'label_norole',
    'label_roleName',
    'label_rolePower',
    'state',
  ],
  () => (
    <sprite name="itemServer" frame="image/loading/bg_server1" width={420} height={104} button={0.98}>
      <Row stretch padding={[0, 20]}>
        <sprite name="state" width={28} height={28} />
        <Column grow={1} gap="none">
          <Row height={40}>
            <Line name="name" grow={1} />
            <Tag name="new_server" colour="jade">新服</Tag>
            <Tag name="txt_full">爆满</Tag>
          </Row>
          <Row height={30}>
            <Note name="label_norole" grow={1}>暂无角色</Note>
            <Note name="label_roleName" tone="ink" grow={1} mayCut />
            <Note name="label_rolePower" tone="good" />
            <Note name="opentime" tone="strong" />
          </Row>
        </Column>
      </Row>
    </sprite>
  ),
);
