import { type Node, Prefab } from '#engine';
import {
  Avatar,
  Awards,
  Bar,
  Board,
  Button,
  Buttons,
  Centre,
  Change,
  Check,
  Column,
  Currency,
  Dialog,
  Divider,
  Drawer,
  Fact,
  Feast,
  Field,
  Flag,
  GeneralCard,
  Heading,
  ItemCell,
  levelText,
  Line,
  List,
  Medal,
  NamedCell,
  Note,
  Page,
  Pager,
  Poster,
  Price,
  Prose,
  rankText,
  RoundButton,
  runTimer,
  ScenePage,
  Segment,
  Segments,
  setCard,
  Showcase,
  SideButton,
  Slide,
  Speech,
  Spring,
  Stamp,
  Stars,
  Stepper,
  Tab,
  Tabs,
  Tag,
  Timer,
  Toggle,
} from '#kit';
import { type Gallery, show, startCore } from '#testing';
import { TableView } from '../screens/TableView.ts';
import { UINodeAni } from '../screens/UINodeAni.ts';
import { time } from '../util/clock.ts';

/** Shows a window with all its red dots lit. */
const picture = (build: () => Node) => () => {
  startCore({ coin: 346_000_000, yxCoin: 128_600 });
  const window = show(build());
  window.walk((node) => node.active ||= node.name === 'red');
  const nodes = window.nameMap();
  if (nodes.time) runTimer(nodes.time, time() + 200_000);
  return nodes;
};

export const gallery: Gallery = {
  'kit-controls': picture(() => (
    <Page title="按钮与开关" purse={[1, 2]} help="btn_help">
      <Tabs>
        <Tab>每日</Tab>
        <Tab red="red">珍宝</Tab>
        <Tab>限时礼包</Tab>
      </Tabs>
      <Heading>按钮</Heading>
      <Buttons>
        <Button colour="blue">再想想</Button>
        <Button price={[7, 10]} red="red">十连招募</Button>
      </Buttons>
      <Buttons>
        <Button size="small" colour="red">解散</Button>
        <Button size="small" colour="jade">一键领取</Button>
        <Button size="small" colour="grey">未开启</Button>
      </Buttons>
      <Centre>
        {(['back', 'help', 'pause', 'again', 'look'] as const).map((sign) => <RoundButton sign={sign} />)}
        <SideButton icon="mail" red="red">邮件</SideButton>
      </Centre>
      <Heading>开关与输入</Heading>
      <Board>
        <Line grow={1}>震动</Line>
        <Check checked>今日不再提示</Check>
        <Toggle checked />
        <Toggle />
      </Board>
      <Board gap="large" padding={[12, 40, 12, 20]}>
        <Line grow={1}>鸡叫</Line>
        <Slide />
      </Board>
      <Field placeholder="请主公赐名" />
      <Stepper field="amount" />
      <Spring />
      <Segments>{['全部', '魏', '蜀', '吴', '群'].map((name) => <Segment>{name}</Segment>)}</Segments>
      <Buttons>
        <Button size="large">开打</Button>
      </Buttons>
    </Page>
  )),

  'kit-things': picture(() => (
    <Page title="物品与武将">
      <Centre>
        <ItemCell item={[1, 346_000_000]} />
        <ItemCell item={[109, 1]} state="chosen" />
        <ItemCell item={[2, 999_999]} state="taken" />
        <ItemCell item={[20003, 2]} />
        <ItemCell item={[501101, 0]} state="locked" />
      </Centre>
      <Awards size="tiny" most={6} items={[1, 2, 3, 4, 5, 7, 9, 12].map((type, i) => [type, 12 * 10 ** i])} />
      <Centre gap="medium" align="end">
        <GeneralCard size="small" of={{ id: 3, level: 21, state: 'locked' }} />
        <GeneralCard of={{ id: 20, level: 160, stars: 3, state: 'chosen' }} />
        <GeneralCard size="large" of={{ id: 9, level: 2999, stars: 5 }} />
      </Centre>
      <Speech general={12}>这把是我熬了*三个晚上*打的！你看我这黑眼圈！</Speech>
      <Divider />
      <Board kind="chosen">
        <Column gap="hair" grow={1}>
          <Line>陪许褚午睡</Line>
          <Bar progress={0.6} colour="amber">3/5</Bar>
        </Column>
        <ItemCell size="tiny" item={[2, 30]} />
        <Button size="small" colour="jade">领取</Button>
      </Board>
      <Board kind="done">
        <Medal place={2} />
        <Avatar rim="silver" size={76} />
        <Column gap="none" grow={1}>
          <Line>不吃香菜的刘皇叔</Line>
          <Note>桃园一区</Note>
        </Column>
        <Stamp>已领取</Stamp>
      </Board>
      <Board column kind="deep" padding={[40, 20, 12, 20]}>
        <Flag colour="jade">7折</Flag>
        <Fact of="攻击力">12.8万</Fact>
        <Fact of="暴击率" tone="good">+15%</Fact>
      </Board>
      <Centre>
        <Stars lit={3} of={5} />
        <Tag>限时</Tag>
        <Timer>23:59:07</Timer>
        <Price of={[2, 9900]} />
      </Centre>
      <Centre>
        <Currency of={2} plus="btn_add" />
      </Centre>
    </Page>
  )),

  'kit-prices': picture(() => (
    <Page title="价钱与成长" purse={[1, 2]}>
      <Poster
        colour="rose"
        general={12}
        title="元宵闹鸡"
        words="鸡也来看灯，看完不肯走，还要吃元宵。"
        timer="time"
      />
      <Buttons>
        <Button colour="jade" price={[1, 12_000]}>升级</Button>
        <Button price={[2, 990_000]}>买不起</Button>
      </Buttons>
      <Buttons>
        <Button size="small" price={[2, 680]} />
        <Button size="small" colour="jade" price={{ of: 'kit/icon_bun', amount: 5, held: 2 }} />
        <Button size="small" price={{ money: 9800 }} />
        <Button size="small" colour="blue" price="video" />
      </Buttons>
      <Board column>
        <Change of="等级" from={levelText(111)} to={levelText(112)} />
        <Change of="攻击力" from={86_400} to="12.8万" />
        <Change of="段位" from={rankText(30)} />
      </Board>
      <Centre gap="hair">{[1, 3, 7, 109].map((type) => <NamedCell item={[type, 20 * type]} />)}</Centre>
      <Showcase general={20} caption="虎痴许褚" grow={1} />
    </Page>
  )),

  'kit-scene': picture(() => (
    <ScenePage title="自成一景" scene="textrue/map/map_2" purse={[2]} help="btn_help">
      <Speech general={9}>这里没有窗框，*景*就是窗。</Speech>
      <Spring />
      <Board kind="glass" justify="center">
        {['#8fff8c', '#00a8ff', '#ff00ea', '#ffea00', '#ff0000'].map((colour) => (
          <Line tone="cream" colour={colour}>品质色</Line>
        ))}
      </Board>
      <Buttons>
        <Button size="large" colour="jade" price="free">抽一次</Button>
        <Button size="large" price={[2, 2700]}>抽十次</Button>
      </Buttons>
    </ScenePage>
  )),

  'kit-dialog': picture(() => (
    <Dialog title="真要分解？">
      <Speech general={12}>再睡五分钟。</Speech>
      <Prose rich align="center">分解后得到*强化石×240*，武器不能找回。</Prose>
      <Awards items={[[9, 240], [1, 12_000]]} />
      <Buttons>
        <Button colour="blue">再想想</Button>
        <Button colour="red">分解</Button>
      </Buttons>
    </Dialog>
  )),

  'kit-drawer'() {
    const { generals } = picture(() => (
      <Drawer title="谁去守第三排？">
        <List name="generals" across={4} height={520} />
        <Buttons>
          <Button size="large">就他了</Button>
        </Buttons>
      </Drawer>
    ))();
    new TableView(generals, {
      cellPrefab: new Prefab([], () => <GeneralCard />),
      setItemFun: ({ cell }, id: number) => setCard(cell, { id, level: id * 3, stars: id % 6 }),
    }).setData(Array.from({ length: 63 }, (_, index) => index + 1)).reload();
  },

  'kit-pager'() {
    const { bg } = picture(() => (
      <Dialog title="翻页">
        <Pager width={536} height={280}>
          {[9, 8, 7].map((id) => (
            <Centre width={536}>
              <GeneralCard size="large" of={{ id, stars: 4 }} />
            </Centre>
          ))}
        </Pager>
      </Dialog>
    ))();
    bg.addComponent(new UINodeAni()).play('LeftToRight');
  },

  'kit-defeat': picture(() => (
    <Feast title="鸡飞蛋打" ribbon="plum">
      <Stars of={3} height={120} />
      <Buttons>
        <Button colour="blue">回营</Button>
        <Button>再战</Button>
      </Buttons>
    </Feast>
  )),
};
