/*
 * Draws the VIP page: the player's own level with a progress bar on top, then a title between two
 * arrows, a board for each privilege, and the reward of the level on view. The boards are built
 * once for all names, and `View_VIPPrivilege` hides those that the level doesn't grant. The claim
 * button and the two stamps lie in one node of fixed size, since the page shows one of the three
 * at a time.
 */
import { definePrefab } from '#engine';
import {
  Art,
  Awards,
  Bar,
  Board,
  Button,
  Buttons,
  Column,
  Heading,
  Icon,
  type IconName,
  Keeper,
  Line,
  Note,
  Rays,
  RoundButton,
  Row,
  Stamp,
} from '#kit';
import { privilegeNames, type Privileges } from '#rules/store';

/**
 * Picture and wording of each privilege. The picture goes into the prefab, while the page joins
 * prefix, value and unit on every turn: a `towerYield` of 20 reads 聚宝塔总收益+20%. The plus sign
 * belongs to the prefix, so a new entry must bring its own. The `Record` type makes a missing key
 * a compile error. Order here doesn't matter, because the boards follow `privilegeNames`.
 */
export const privilegeLines: Record<keyof Privileges, [icon: IconName, prefix: string, unit?: '%']> = {
  towerYield: ['ingot', '聚宝塔总收益+', '%'],
  marketRefreshes: ['coinBag', '黑市刷新：+'],
  wheelDraws: ['drumstick', '轮盘抽奖次数增加：+'],
  stageGold: ['coins', '通关金币收益增加：+', '%'],
  mythicWeight: ['recruit', '提升红将获取权重：+', '%'],
  friends: ['friend', '增加好友上限：+'],
  arenaTickets: ['sword', '挑战令购买次数：+'],
  goldExchanges: ['coin', '每日点金次数：+'],
  bossTries: ['helmet', 'boss挑战次数+'],
};

/** `btn_Viplq` claims; `btn_Vipylq` and `btn_Vipwjs` say that the reward is taken, or not reached. */
export const vipPrefab = definePrefab(
  'prefab/ui/shop/ViewVIPPrivilege',
  [
    'VIPlv',
    'next',
    'progress',
    'btn_left',
    'btn_right',
    'title',
    'lines',
    'needs',
    'article',
    'btn_Viplq',
    'btn_Vipylq',
    'btn_Vipwjs',
  ],
  () => (
    <Column width={608} gap="small" stretch>
      <Art of="plate_red" height={236}>
        <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
          <Rays x={-190} size={900} color="#fff1c4" opacity={150} />
          <Keeper frame="store/doorman" x={-190} y={-104} />
        </node>
        <Column gap="hair" justify="center" stretch={{ left: 228, right: 24, top: 8, bottom: 8 }}>
          <Row>
            <Icon of="crown" size={64} />
            <Line name="VIPlv" size="title" tone="gold" />
          </Row>
          <Note name="next" tone="cream" />
          <Bar name="progress" />
          <Note tone="cream">充值可得特权经验</Note>
          <Note tone="gold">贵客里边请！闲鸡免进。</Note>
        </Column>
      </Art>
      <Row>
        <RoundButton name="btn_left" sign="back" />
        <Heading name="title" grow={1} />
        <RoundButton name="btn_right" sign="next" />
      </Row>
      <Column name="lines" grow={1} gap="hair">
        {privilegeNames.map((name) => (
          <Board name={name} grow={1} gap="large" padding={[0, 64]}>
            <Icon name="icon" of={privilegeLines[name][0]} size={48} />
            <Line name="label" grow={1} />
          </Board>
        ))}
      </Column>
      <Note name="needs" align="center" />
      <Awards name="article" size="medium" />
      <Buttons height={88}>
        <node width={256} height={88}>
          <Button name="btn_Viplq" colour="jade">领取</Button>
          <Stamp name="btn_Vipylq">已领取</Stamp>
          <Stamp name="btn_Vipwjs" tone="soft">未解锁</Stamp>
        </node>
      </Buttons>
    </Column>
  ),
);
