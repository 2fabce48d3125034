import { host } from '#engine';
import { type Build, current } from './Build.ts';
import { byteDanceBuild } from './builds/byteDance.ts';
import { huaweiBuild } from './builds/huawei.ts';
import { oppoBuild } from './builds/oppo.ts';
import { publisherBuild } from './builds/publisher.ts';
import { tapTapBuild } from './builds/tapTap.ts';
import { vivoBuild } from './builds/vivo.ts';
import { weChatBuild } from './builds/weChat.ts';
import { x7Build } from './builds/x7.ts';
import type { Runtime } from './hosts/Runtime.ts';
import { setting } from './settings.ts';

function buildFor({ wx, tt, vivo, oppo, huawei, native, system }: Runtime): Build {
  if (wx) return weChatBuild(wx);
  if (tt) return byteDanceBuild(tt);
  if (vivo) return vivoBuild(vivo);
  if (oppo) return oppoBuild(oppo);
  if (huawei) return huaweiBuild(huawei);
  if (!native || (system !== 'android' && system !== 'ios')) return { name: '' };
  const channel = setting('nativeChannel');
  return channel === 'x7' ? x7Build() : channel === 'tapTap' ? tapTapBuild() : publisherBuild;
}

export function detectBuild(): void {
  const runtime = host.runtime ?? current.runtime;
  // vivo also poses as WeChat.
  current.runtime = runtime.vivo ? { ...runtime, wx: undefined } : runtime;
  current.build = buildFor(current.runtime);
}
