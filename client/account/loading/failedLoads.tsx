/** Files that could not be loaded are asked for again by the player, in whichever scene that happens. */
import { assets, definePrefab, stage, timers } from '#engine';
import { setClickEvent } from '#core/display/clicks';
import { Button, Buttons, Dialog, Prose } from '#kit';
import { onLogin } from '#net/login';

const retryPrefab = definePrefab('prefab/hall/loadFailed', ['btn_retry'], () => (
  <Dialog title="加载失败" close={false} gap="large">
    <Prose size="label" tone="ink" align="center">有些资源没能送到，请检查网络后重试。</Prose>
    <Buttons>
      <Button name="btn_retry">重试</Button>
    </Buttons>
  </Dialog>
));

/** The question's place: above the scene's layers, and below the popups of the connection. */
const ORDER = 10_000;

function offerRetry(): void {
  const shown = stage.canvas?.getChildByName(retryPrefab.name);
  if (!assets.hasFailed) return shown?.destroy();
  if (shown) return;
  const root = retryPrefab.instantiate();
  root.zIndex = ORDER;
  setClickEvent(retryPrefab.bind(root).btn_retry, () => {
    root.destroy();
    assets.retryForPlayer();
  });
  stage.canvas?.addChild(root);
}

// Files that failed during an outage of the connection are loaded again without a question.
onLogin(() => assets.retryFailed());

/** Polls for failed loads, because a change of scene closes the question about them. */
export function watchFailedLoads(): void {
  timers.schedule(retryPrefab, offerRetry, 0.5);
}
