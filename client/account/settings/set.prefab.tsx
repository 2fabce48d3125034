/*
 * Lays out the settings page and, beside it in the same stretched node, a dialog for gift codes
 * that starts hidden. Both belong to one screen, so the dialog is opened by making it active and
 * not by showing another window. The set class finds the nodes by the listed names, fills in the
 * player's lines and binds the switches and buttons.
 */
import { definePrefab } from '#engine';
import {
  Avatar,
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Dialog,
  Field,
  Heading,
  Icon,
  Line,
  Note,
  Page,
  Prose,
  Toggle,
} from '#kit';

/**
 * The name goes to the toggle and not to the board around it, so that nodes.checkMusic is the very
 * node whose toggle event bindSwitch listens to.
 */
const Switch = ({ name, title, note }: { name: string; title: string; note: string }) => (
  <Board>
    <Column gap="none" grow={1}>
      <Line>{title}</Line>
      <Note>{note}</Note>
    </Column>
    <Toggle name={name} />
  </Board>
);

/**
 * Has a close button with a name of its own, because btn_close shuts the whole panel while
 * btn_closedum just hides this dialog.
 */
const Redemption = () => (
  <Dialog name="dhm" title="兑换码" close="btn_closedum" active={false}>
    <Centre>
      <Icon of="chest" size={120} />
    </Centre>
    <Field name="inputNode" placeholder="请输入礼包码" maxLength={24} align="center" />
    <Prose align="center" size="note">输入兑换码即可兑换奖励，兑换成功后请前往邮箱领取</Prose>
    <Buttons>
      <Button name="btn_fs">兑换</Button>
    </Buttons>
  </Dialog>
);

/**
 * btn_gm and btn_zxzh are laid out for all platforms; the set class hides them where they do not
 * apply.
 */
export const settingsPrefab = definePrefab('prefab/hall/set', [
  'head',
  'nickname',
  'playerId',
  'server',
  'btn_rename',
  'checkMusic',
  'checkSound',
  'btn_piaozi',
  'btn_yh',
  'btn_ys',
  'btn_gm',
  'btn_zxzh',
  'btn_dhm',
  'btn_close',
  'dhm',
  'inputNode',
  'btn_fs',
  'btn_closedum',
], () => (
  <node stretch>
    <Page title="设置" height="fit" close="btn_close">
      <Board kind="deep" gap="medium">
        <Avatar name="head" size={104} rim="gold" />
        <Column gap="none" grow={1}>
          <Line name="nickname" mayCut />
          <Note name="playerId" />
          <Note name="server" />
        </Column>
        <Button name="btn_rename" size="small" colour="blue">改名</Button>
      </Board>
      <Heading>声音</Heading>
      <Column gap="small">
        <Switch name="checkMusic" title="音乐" note="丝竹与战鼓" />
        <Switch name="checkSound" title="音效" note="刀剑声，还有鸡叫" />
      </Column>
      <Heading>画面</Heading>
      <Switch name="btn_piaozi" title="伤害飘字" note="命中时显示伤害数字" />
      <Heading>账号</Heading>
      <Buttons>
        <Button name="btn_yh" colour="blue" grow={1}>用户协议</Button>
        <Button name="btn_ys" colour="blue" grow={1}>隐私政策</Button>
      </Buttons>
      <Buttons>
        <Button name="btn_gm" colour="blue">客服</Button>
        <Button name="btn_zxzh" colour="red">注销账号</Button>
        <Button name="btn_dhm">兑换码</Button>
      </Buttons>
    </Page>
    <Redemption />
  </node>
));
