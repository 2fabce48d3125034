import { Button, Buttons } from '#kit';

/** The size of a button. */
const PLACE = { width: 256, height: 86 };

/**
 * "btn_all" picks a whole grade, and "btn_fj" melts what is picked. While "btn_fj" is hidden, its place stays free: if
 * "btn_all" moved, a quick second tap could melt what the first has picked.
 */
export const PickButtons = ({ all, melt }: { all: string; melt: string }) => (
  <Buttons>
    <Button name="btn_all" colour="blue">{all}</Button>
    <node {...PLACE}>
      <Button name="btn_fj">{melt}</Button>
    </node>
  </Buttons>
);
