/*
 * Shows one chat channel at a time and sends the player's text and emotes to it. The lines and the
 * half-written text live in the Channel objects, not in the window, so closing it loses neither.
 * Turning to a tab sets the channel, shows its draft and loads its history; after that the
 * channel's events bring new lines. A sent text leaves the input when the channel empties its
 * draft and emits `chatDraft_change`, not when the button is tapped.
 */
import { closeOnBackground } from '#core/screens/closeOnBackground';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { definePrefab, settleLayout } from '#engine';
import { Board, Column, Field, Grid, List, Note, Page, RoundButton, Row, Tab, Tabs } from '#kit';
import type { ChatRecord } from '#protocol/messages/alliance/chat';
import { emoteLine, emoteNames, LONGEST_LINE } from '#rules/alliance/chat';
import { alliance } from '#shared/alliance/index';
import { chatRows, Emote } from './lines.tsx';
import { allianceChannel, type Channel, crossChannel } from './record.ts';

export const chatPage = { alliance: 0, crossServer: 1 } as const;

const SCROLL_SECONDS = 0.1;

const prefab = definePrefab(
  'prefab/ui/chat/UIChat',
  ['bg', 'tab_alliance', 'tab_cross', 'lines', 'emotePanel', 'emotes', 'input', 'btn_emote', 'btn_send'],
  () => (
    <Page title="聊天" gap="small">
      <Tabs>
        <Tab name="tab_alliance">联盟</Tab>
        <Tab name="tab_cross">跨服</Tab>
      </Tabs>
      <Board kind="deep" column grow={1} padding={[14, 18]}>
        <List
          name="lines"
          gap="none"
          fromEnd
          height={100}
          grow={1}
          fadeTo="#ecd2a0"
          empty={{ title: '鸦雀无声', words: '连鸡都睡着了，你先说一句吧。' }}
        />
      </Board>
      <Board name="emotePanel" padding={[10, 14]} active={false}>
        <Grid name="emotes" across={5} gap="none" grow={1} />
      </Board>
      <Note align="center">倡导绿色聊天，严禁广告敲诈。严禁色情暴力</Note>
      <Row>
        <Field name="input" placeholder="输入聊天内容" maxLength={LONGEST_LINE} grow={1} />
        <sprite name="btn_emote" frame="chat/emotes" width={76} height={76} button={0.9} />
        <RoundButton name="btn_send" sign="send" colour="jade" />
      </Row>
    </Page>
  ),
);

/** The chat's window. Its data is the `chatPage` to show. */
export class UI_Chat extends UIController<number | undefined> {
  readonly prefab = prefab;
  private channel: Channel = allianceChannel;
  /**
   * Made in onCreated before the tabs are wired, because turnTo reaches it at once when the
   * channel's history is already there.
   */
  private list!: TableView<ChatRecord, 'time' | 'said'>;

  protected override onCreated(): void {
    const { nodes } = this;
    closeOnBackground(this, nodes.bg);
    nodes.tab_alliance.active = alliance.isMember();
    nodes.tab_cross.active = X.isUnlockModel('CrossServiceChat');
    // The list grows into the room the page leaves it, so the layout is settled before the
    // TableView is made on it.
    settleLayout();
    this.list = new TableView(nodes.lines, chatRows);
    this.onTabs(
      { tab_alliance: () => this.turnTo(allianceChannel), tab_cross: () => this.turnTo(crossChannel) },
      this.data === chatPage.crossServer ? 'tab_cross' : 'tab_alliance',
    );
    // Both channels are listened to for as long as the window is there, and a line for the one not
    // on show is passed over; turnTo shows it later.
    for (const channel of [allianceChannel, crossChannel])
      this.on(channel.event, () => channel === this.channel && this.takeNewLine());
    this.follow(['chatDraft_change'], this.showDraft);
    nodes.input.on('textchange', (text) => this.channel.draft = text);
    // A history that was asked for as the connection broke has never come.
    this.on('loggedIn', () => this.channel.lines.length === 0 && this.turnTo(this.channel));
    this.onButtons({ btn_emote: () => this.showEmotes(!nodes.emotePanel.active), btn_send: this.sendText });
  }

  /**
   * The channel is set first, since showDraft and showNewest read it. A history that arrives after
   * another turn therefore shows the channel chosen last.
   */
  private turnTo(channel: Channel): void {
    this.channel = channel;
    this.showDraft();
    channel.load(this.whileOpen(() => this.showNewest()));
  }

  private showDraft(): void {
    this.nodes.input.setString(this.channel.draft);
  }

  private showNewest(): void {
    const { lines } = this.channel;
    this.list.show(lines);
    this.list.ScrollToCell(lines.length - 1, SCROLL_SECONDS);
  }

  /** Shows a new line, but leaves a player who reads older ones where he is. */
  private takeNewLine(): void {
    const { lines } = this.channel;
    // The new line is already in `lines`, so the one before it has index length - 2. With 10 lines
    // and one more, cell 9 is checked: if it is in view, the player was at the end and the list
    // scrolls on.
    if (this.list.IsCellVisible(lines.length - 2)) this.showNewest();
    else this.list.show(lines);
  }

  /**
   * The draft isn't emptied here, so a text that fails to go out stays in the input. Blanks count
   * as text and are passed on.
   */
  private sendText(): void {
    if (this.channel.draft) this.send(this.channel.draft);
  }

  private send(content: string): void {
    this.channel.send(
      content,
      this.whileOpen(() => {
        vv.gameMgr.playEffect('sound/chatSent');
        this.showEmotes(false);
      }),
    );
  }

  /**
   * A successful send calls this with false even when the panel is closed; the early return then
   * spares the list a new layout and a scroll.
   */
  private showEmotes(isShown: boolean): void {
    const { emotes, emotePanel } = this.nodes;
    if (emotePanel.active === isShown) return;
    // The cells are built at the first opening and kept. Emotes are numbered from 1, so the name
    // at index 0 belongs to emote 1.
    if (emotes.children.length === 0) emoteNames.forEach((name, index) => this.addEmote(name, index + 1));
    emotePanel.active = isShown;
    // The emotes' panel takes room from the list, or gives it back.
    settleLayout();
    this.showNewest();
  }

  private addEmote(name: string, emote: number): void {
    const cell = this.nodes.emotes.addChild(
      <Column name={`emote_${emote}`} width={116} gap="none" align="center" button={0.9}>
        <Emote of={emote} side={88} />
        <Note>{name}</Note>
      </Column>,
    );
    this.onButtonEvent(cell, () => this.send(emoteLine(emote)));
  }
}
