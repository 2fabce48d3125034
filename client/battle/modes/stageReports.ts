/*
 * Listens to the server's replies about stages and passes them on: level data as a scene event,
 * starts and clears as reports to the host.
 */
import { G_gameEvent } from '#core/G_gameEvent';
import { X } from '#core/X';
import { G_onMessage } from '#net/G_onMessage';
import { hostGlue } from '#net/hostGlue';
import { stagesInChapter } from '#rules/stages';

declare module '#core/events' {
  interface SceneEvents {
    GetGkConfig: ReturnType<typeof X.getLeveData>;
  }
}

const report = (event: string) => hostGlue.report('custom_event', { event });

G_onMessage.on('GetGkConfig', (reply) => G_gameEvent.emit('GetGkConfig', X.getLeveData(reply)));

G_onMessage.on('TryChapter', ({ gkNum: stage }) => {
  report(`第${stage}关卡开始`);
  if (stage === 1) report('第1章节开始');
});

G_onMessage.on('ChapterEnd', ({ gkNum: stage }, { again: opensBox }) => {
  // With again set, the request opened a box and cleared no stage.
  if (opensBox) return;
  hostGlue.report('level', { level: stage });
  report(`第${stage}关卡完成`);
  // If a chapter had 10 stages, stage 20 would end chapter 2 and begin chapter 3.
  if (stage % stagesInChapter !== 0) return;
  report(`第${stage / stagesInChapter}章节完成`);
  report(`第${stage / stagesInChapter + 1}章节开始`);
});
