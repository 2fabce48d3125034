import { g_DataMgr } from '#core/g_DataMgr';
import { mainEntries } from '#core/mainEntries';
import type { Node } from '#engine';
import { Board, Icon, Note, RedDot } from '#kit';

/** Whether a letter with some of an item waits to be claimed. */
export const isInMailbox = (type: number): boolean =>
  g_DataMgr.emailData.some(({ status: isClaimed, Items }) =>
    !isClaimed && Items.some(({ key }) => key === type)
  );

export const openMailbox = (): void => mainEntries.get('btn_email')?.open();

/** Leads from an event to the letter that brings its first coins. It hangs beside the countdown of a `ScenePage`. */
export const GiftLetter = (): Node => (
  <Board
    name="giftLetter"
    kind="glass"
    gap="hair"
    padding={[4, 16]}
    height={48}
    button
    stretch={{ right: 20, top: 200 }}
  >
    <Icon of="mail" size={36} />
    <Note tone="gold">见面礼</Note>
    <RedDot active />
  </Board>
);
