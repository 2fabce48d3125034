/** The lord's mounts: their record, their share in his sheet, and their tab in his window. */
import { lordLook } from '#core/lordLook';
import { onLogin } from '#net/login';
import { lordWindow } from '#shared/lord/lordWindow';
import { zuoqi } from './MountData.ts';

onLogin(() => lordLook.mount = () => zuoqi.equipHorse);

lordWindow.sources.add(() => zuoqi.getzuoqi(zuoqi.equipHorse) && { stats: zuoqi.statsOf(zuoqi.equipHorse) });
