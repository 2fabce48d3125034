/*
 * Lays out the popup that asks before a reset: the thing with its facts, the question, the refund
 * and two alternative button rows. `TCchongz.ts` fills the named nodes and shows `generalPanel` if
 * the offer has `keep`, otherwise `itemPanel`.
 */
import { definePrefab } from '#engine';
import { Awards, Board, Button, Buttons, Column, Dialog, Heading, Line, Prose } from '#kit';
import { g_prefabPath } from '../resPath.ts';

/**
 * A node that the popup's class fills or switches must carry the same name in this list, in the
 * layout and in that class.
 */
export const resetPrefab = definePrefab(
  g_prefabPath.TCchongz,
  [
    'frame',
    'picture',
    'name',
    'facts',
    'question',
    'refund',
    'generalPanel',
    'itemPanel',
    'btn_true',
    'btn_cancel',
    'btn_reset',
    'btn_back',
  ],
  () => (
    <Dialog title="重置">
      <Board gap="medium" padding={20}>
        <sprite name="frame" width={120} height={120}>
          <sprite name="picture" width={104} height={104} sizing="contain" />
        </sprite>
        <Column gap="hair" grow={1}>
          <Line name="name" size="headline" tone="strong" />
          <Prose name="facts" tone="ink" />
        </Column>
      </Board>
      <Prose name="question" align="center" />
      <Heading>返还</Heading>
      <Awards name="refund" across={4} size="medium" />
      <Buttons name="generalPanel">
        <Button name="btn_cancel" colour="blue">不重置</Button>
        <Button name="btn_true" colour="red">重置</Button>
      </Buttons>
      <Buttons name="itemPanel">
        <Button name="btn_reset" colour="red">重置</Button>
      </Buttons>
    </Dialog>
  ),
);
