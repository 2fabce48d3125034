/*
 * Builds the dialog in which the player picks one of the floor's ultimate treasures. The choices
 * are made once, on creation, from `pavilion.ultimates()`. A tap on an open one is kept in
 * `picked` and shown on the plate, but nothing is sent until the sure button makes `confirm` call
 * the server. The dialog closes in the reply's callback, and the record takes over the choice
 * through its own handler of the same message.
 */
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Art,
  Button,
  Buttons,
  Centre,
  Column,
  Grid,
  ItemCell,
  Line,
  nameOfItem,
  Note,
  Rays,
  setCell,
  setCellState,
  setChildren,
  slamIn,
} from '#kit';
import { request } from '#net/request';
import type { Ultimate } from '#rules/pavilion';
import { LooseDialog } from '#shared/activity/index';
import { pavilion } from './record.ts';

const chooserPrefab = definePrefab(
  'prefab/ui/hiddenArtifact/UIhiddenChoose',
  ['block', 'picked', 'pickedName', 'choices', 'btn_sure'],
  () => (
    <LooseDialog title="本层终极奖励">
      <Art of="plate_amber" height={230}>
        <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
          <Rays size={700} y={24} color="#fff1c4" />
        </node>
        <Art of="board_deep" width={140} height={140} y={24} />
        <ItemCell name="picked" size="large" y={24} active={false} />
        <Line name="pickedName" tone="cream" align="center" width={480} y={-76}>想找什么，自己挑</Line>
      </Art>
      <Grid name="choices" across={3} justify="center" />
      <Buttons>
        <Button name="btn_sure">确定</Button>
      </Buttons>
    </LooseDialog>
  ),
);

/** Lets the player pick the floor's ultimate treasure. */
export class UltimateChooser extends UIController {
  readonly prefab = chooserPrefab;
  private picked: Ultimate | undefined = undefined;

  protected override onCreated(): void {
    // The children stand in the order of `pavilion.ultimates()`; `pick` finds their cells by that
    // index, so the two must stay in step.
    setChildren(this.nodes.choices, pavilion.ultimates().map((ultimate) => this.choice(ultimate)));
    this.onButtons({ block: this.hide, btn_sure: this.confirm });
  }

  private choice(ultimate: Ultimate) {
    const { item, from, isOpen } = ultimate;
    const cell = <ItemCell name="cell" item={item} state={isOpen ? undefined : 'locked'} clickable={false} />;
    const choice = (
      <Column name="btn_choice" gap="hair" width={168} button>
        <Centre>{cell}</Centre>
        <Note tone={isOpen ? 'ink' : 'strong'} align="center">
          {isOpen ? nameOfItem(item[0]) : `${from}层解锁`}
        </Note>
      </Column>
    );
    // A locked choice only answers with a tip, so `picked` can hold nothing but an open treasure.
    this.onButtonEvent(choice, () => isOpen ? this.pick(ultimate) : vv.configMgr.addTips(`${from}层解锁`));
    return choice;
  }

  private pick(ultimate: Ultimate): void {
    const { picked, pickedName, choices } = this.nodes;
    const [type] = ultimate.item;
    this.picked = ultimate;
    picked.active = true;
    setCell(picked, ultimate.item);
    slamIn(picked);
    pickedName.setString(nameOfItem(type));
    // The list is built anew here, so cells are matched by item type and not by object. Locked
    // ones are skipped, which keeps their 'locked' state, and `undefined` takes the mark off the
    // choice made before.
    pavilion.ultimates().forEach(({ item, isOpen }, index) => {
      if (isOpen)
        setCellState(choices.children[index].nameMap().cell, item[0] === type ? 'chosen' : undefined);
    });
  }

  private confirm(): void {
    if (!this.picked) return vv.configMgr.addTips('请先选择奖励');
    request('ChooseUltimate', { rewardId: this.picked.item[0] }, () => this.hide());
  }
}
