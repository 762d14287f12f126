import type { Fake } from '../phone/device';
import type { ViewWatcher } from '../phone/renderer';

/** Android cuts the distance between two places of rest to whole pixels, and the error grows with each. */
export default (({ model, problems }) => {
  const onProps: ViewWatcher['onProps'] = ({ props }, before) => {
    const { snapToInterval } = props;
    if (model.platform === 'ios' || !snapToInterval || snapToInterval === before?.snapToInterval) return;
    const pixels = Number(snapToInterval) * model.scale;
    if (pixels !== Math.trunc(pixels)) problems.push(`A list comes to rest every ${pixels} pixels`);
  };
  return { views: { RCTScrollView: { onProps }, AndroidHorizontalScrollView: { onProps } } };
}) satisfies Fake;
