import { pairsOf } from '#core/awards/format';
import { clientOnly, defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { request } from '#net/request';
import { RelicDig } from '#protocol/messages/events/dig';
import { activityPlans } from '#rules/activities';
import { tileStatus } from '#rules/dig';
import { itemType } from '#rules/items';
import {
  Activity,
  connectActivity,
  isTaskReady,
  newRecord,
  showReplyAward,
  type TaskFacts,
} from '#shared/activity/index';

export const { oldCoin: OLD_COIN, exploreFor: COMPASS } = itemType;
/** The pickaxes of iron, silver and gold. */
export const pickaxes = [itemType.tiePickaxe, itemType.yinPickaxe, itemType.jinPickaxe];

declare module '#core/PDA' {
  interface Features {
    relic: RelicData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** The dig's record has changed. */
    UIrelic: void;
  }
}

class RelicData extends Activity {
  readonly plan = activityPlans.dig;
  readonly calls = { record: 'RelicDig', exchange: 'RelicExchange' } as const;
  readonly change = 'UIrelic';
  record = newRecord(RelicDig.reply.create({}));

  /** The boxes that are dug up or marked. */
  get knownBoxes() {
    return this.record.relicTreasures.filter(({ isBox }) => isBox);
  }

  get openedBoxes(): number {
    return this.knownBoxes.filter(({ status }) => status === tileStatus.finished).length;
  }

  get isFloorComplete(): boolean {
    return this.openedBoxes >= this.record.boxNum;
  }

  /** The item type of the plainest pickaxe that the player has. */
  get firstPickaxe(): number | undefined {
    return pickaxes.find((type) => heldOf(type) > 0);
  }

  dailyTasks(): TaskFacts[] {
    return this.record.dailyTask.flatMap(({ id, num, finish }) =>
      vv.gameMgr.relic.relicTask.filter((row) => row.id === id).map(({ Content, jdNum, Reward }) => ({
        text: Content,
        progress: num,
        target: jdNum,
        taken: finish,
        reward: Reward,
        waiting: '未完成',
        claim: () => request('ClaimRelicTask', { id }, showReplyAward),
      }))
    );
  }

  hasDailyTaskReady(): boolean {
    return this.dailyTasks().some(isTaskReady);
  }
}

export const relic = defineFeature('relic', () => new RelicData());

connectActivity(relic);
// The player's counters hold these; the record only has their numbers as they were when it came.
clientOnly(relic, 'record.coin', 'record.rule', 'record.Hoe');
book('RelicDig', ({ coin, rule, Hoe }) => {
  const [tiePickaxe, yinPickaxe, jinPickaxe] = pickaxes.map((type) => Hoe[type]?.Num ?? 0);
  return { balance: { oldCoin: coin, exploreFor: rule, tiePickaxe, yinPickaxe, jinPickaxe } };
});
book('UseCompass', () => ({ cost: [[COMPASS, 1]] }));
// The record that follows brings the tile as it is. Until then it counts as finished, so that it isn't dug again.
G_onMessage.on('DigTile', ({ award, isBox }, { position }) => {
  if (isBox && pairsOf(award).length === 0) return;
  relic.update({
    relicTreasures: relic.record.relicTreasures.map((tile) =>
      tile.id === position ? { ...tile, status: tileStatus.finished, hp: 0 } : tile
    ),
  });
});
G_onMessage.on('UseCompass', ({ relicTreasures }) => relic.update({ relicTreasures }));
G_onMessage.on('ClaimRelicTask', ({ horseTask }) => relic.update({ dailyTask: horseTask }));
G_onMessage.on('NextRelicFloor', ({ success }) => success || vv.configMgr.addTips('宝箱还未挖完'));
