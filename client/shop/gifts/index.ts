/** The gifts for videos and invitations. Their record is `#shared/welfare/splb`. */
import { defineMainEntry } from '#core/mainEntries';
import { splb } from '#shared/welfare/splb';
import { UI_sharelb } from './UI_sharelb.tsx';
import { UI_videoLb } from './UI_videoLb.tsx';

defineMainEntry({
  name: 'btn_videoLb',
  label: '视频礼包',
  icon: 'video',
  open: () => UI_videoLb.show(),
  shown: () => splb.dailyVideoNum > 0,
  red: () => splb.isVideoReady,
  waits: true,
  readyAt: () => splb.videoReadyAt,
  events: ['videoLb'],
});

defineMainEntry({
  name: 'btn_sharelb',
  label: '邀请有礼',
  icon: 'share',
  open: () => UI_sharelb.show(),
  red: () => splb.getShareRed(),
  waits: true,
  events: ['splb_change'],
});
