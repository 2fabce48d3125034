/*
 * Shows the odds of recruiting in a dialog, one row for each of four qualities. The figures come
 * from `recruitOdds` and are put into words once, when the module loads.
 */
import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Board, Button, Buttons, Column, Dialog, Note, Prose } from '#kit';
import { recruitOdds } from '#rules/recruiting';

const { mythic, legend, epic, rare } = recruitOdds;

/**
 * The stars are markup for the `rich` prose, which sets the percentage off from the sentence.
 */
const promised = (name: string, { percent, within }: { percent: number; within: number }) =>
  `${name}武将获得的总概率为*${percent}%*， 最多${within}次招募内必定能通过保底获取${name}武将。`;

/**
 * The quality picks the row's icon, so 5 would give `z5`. Only the first two rows promise a
 * general within a number of draws.
 */
const rates = [
  [mythic.quality, promised('神话', mythic)],
  [legend.quality, promised('传说', legend)],
  [epic.quality, `史诗武将获得的总概率为*${epic.percent}%*。`],
  [rare.quality, `稀有武将获得总概率为*${rare.percent}%*。`],
] as const;

const ratesPrefab = definePrefab('prefab/hall/zhgl', ['btn_true'], () => (
  <Dialog title="招募概率" close={false}>
    <Column gap="small">
      {rates.map(([quality, words]) => (
        <Board gap="medium">
          <sprite frame={`textrue/pzk/z${quality}`} />
          <Prose rich grow={1}>{words}</Prose>
        </Board>
      ))}
    </Column>
    <Note align="center">求贤不必三顾茅庐，动动手指就好。</Note>
    <Buttons>
      <Button name="btn_true">确定</Button>
    </Buttons>
  </Dialog>
));

/** The notice of recruiting's odds. */
export class zhgl extends BaseUI {
  readonly prefab = ratesPrefab;

  protected override onCreated(): void {
    this.onButtons({ btn_true: this.hide });
  }
}
