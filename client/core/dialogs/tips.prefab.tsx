import { definePrefab } from '#engine';
import { backing, Centre, gaps, Line } from '#kit';

/** The floating tip of `vv.configMgr.addTips`. */
definePrefab('prefab/global/tips', ['txt'], () => (
  <Centre padding={[gaps.small, gaps.large]} use={backing('toast')}>
    <Line name="txt" tone="cream" align="center" rich maxWidth={640} lines={3} />
  </Centre>
));
