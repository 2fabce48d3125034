/*
 * Lays out the two popups of a troubled connection, both ending in the same dialog with one button
 * to leave. Each prefab lists the names of nodes that `bind` hands to the code that fills and
 * switches them, so a name changed in the markup must change in its list too.
 */
import { definePrefab } from '#engine';
import { Board, Button, Buttons, Column, Dialog, type FrameProps, Hourglass, Line, Prose, Veil } from '#kit';

const Farewell = ({ text, ...frame }: FrameProps & { text: string }) => (
  <Dialog titleName="title" close={false} gap="large" {...frame}>
    <Prose name="lb" size="label" tone="ink" align="center">{text}</Prose>
    <Buttons>
      <Button name="btn_back">确认</Button>
    </Buttons>
  </Dialog>
);

/**
 * `end` and `btn_again` begin inactive: the wait is seen first, and `loadagain` later swaps `load`
 * for `end`.
 */
export const loadagainPrefab = definePrefab('prefab/hall/loadagain', [
  'load',
  'btn_again',
  'end',
  'title',
  'lb',
  'btn_back',
], () => (
  <Veil shade={0}>
    <Veil name="load" shade={0.5}>
      <Board kind="glass" padding={[32, 56]}>
        <Column gap="small" align="center">
          <Hourglass />
          <Line size="headline" tone="cream">网络断开了</Line>
          <Line tone="gold">正在重新连接……</Line>
          <Button name="btn_again" active={false}>重新登录</Button>
        </Column>
      </Board>
    </Veil>
    <Farewell name="end" active={false} title="网络异常" text="重新登入!!!网络出现异常" />
  </Veil>
));

export const crowdedPrefab = definePrefab('prefab/hall/crowded', ['title', 'lb', 'btn_back'], () => (
  <Farewell title="账号异常" text="您的账号在其他地方重复登入，点击退出" />
));
