/*
 * Lays out the board of one skill: picture, name and kind on the left, keys or the unlock notice
 * on the right, the description below. It holds no state. Both right-hand groups, `js` and `suo`,
 * are always built, and `skillItem` shows one of them according to whether the skill is learnt.
 */
import { Prefab } from '#engine';
import { Art, Board, Button, Column, Line, Note, Prose, Row, Tag } from '#kit';

const BUTTON = { size: 'small', width: 118, height: 86 } as const;

/**
 * These names are what `bind` hands to `skillItem`, so a renamed node must change here too.
 * `raiseRed` comes from the `dot` of the raise button.
 */
export const skillPrefab = new Prefab(
  [
    'picture',
    'sname',
    'kind',
    'yzb',
    'sms',
    'js',
    'btn_zb',
    'btn_xx',
    'btn_sj',
    'raiseRed',
    'top',
    'suo',
    'jslabel',
  ],
  () => (
    <Board name="skillItem" column gap="hair" padding={[12, 16]}>
      <Row gap="hair">
        <sprite name="picture" width={80} height={80} />
        <Column gap="none" grow={1}>
          <Line name="sname" tone="strong" />
          <Row gap="hair" height={36}>
            <Tag name="yzb" colour="jade">已装备</Tag>
            <Note name="kind" />
          </Row>
        </Column>
        <Row name="js" gap="hair">
          <Button name="btn_zb" {...BUTTON}>装备</Button>
          <Button name="btn_xx" colour="blue" {...BUTTON}>卸下</Button>
          <Button price="free" name="btn_sj" dot="raiseRed" colour="jade" {...BUTTON}>升级</Button>
          <Line name="top" tone="good" align="center" width={BUTTON.width}>已满级</Line>
        </Row>
        <Row name="suo" gap="hair">
          <Art of="lock" size={36} />
          <Line name="jslabel" tone="soft" />
        </Row>
      </Row>
      <Prose name="sms" rich />
    </Board>
  ),
);
