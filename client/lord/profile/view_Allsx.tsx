/*
 * Shows the lord's complete attributes in a dialog with two boards: the stats of the sheet above,
 * the remaining attributes below. The caller passes the sheet in as `data`, `PDA.zhug` turns it
 * into texts, and `line` turns those into captioned values. They are built once, on creation.
 */
import { PDA } from '#core/PDA';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Board, Dialog, Fact, Grid, Note, setChildren } from '#kit';
import { type LordSheet, lordStats } from '#rules/lord/sheet';

const Lines = ({ name }: { name: string }) => <Grid name={name} across={2} gap="huge" lineGap={0} />;

const allStatsPrefab = definePrefab('prefab/ui/zhugong/viewAllsx', ['btn_close', 'sheet', 'beyond'], () => (
  <Dialog title="全部属性" close="btn_close" gap="small">
    <Board kind="chosen">
      <Lines name="sheet" />
    </Board>
    <Board>
      <Lines name="beyond" />
    </Board>
    <Note align="center">这些属性只在主公对战时生效，妖鸡不看这张表</Note>
  </Dialog>
));

/**
 * Expects "caption:value" with a plain colon, as in "闪避:5%". Values of "0" or "0%" are shown pale.
 */
function line(text: string) {
  const [caption, value] = text.split(':');
  return (
    <Fact
      name="sx_1"
      of={`${caption}:`}
      tone={/^0%?$/.test(value) ? 'soft' : 'strong'}
      width={224}
      height={46}
    >
      {value}
    </Fact>
  );
}

/** All of the lord's attributes, as they were when the window opened. */
export class view_Allsx extends UIController<LordSheet> {
  readonly prefab = allStatsPrefab;

  protected override onCreated(): void {
    // The split by count relies on the sheet's stats coming first in the list.
    const lines = PDA.zhug.getAllSx(this.data).map(line);
    setChildren(this.nodes.sheet, lines.slice(0, lordStats.length));
    setChildren(this.nodes.beyond, lines.slice(lordStats.length));
    this.onButtons({ btn_close: this.hide });
  }
}
