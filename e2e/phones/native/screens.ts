import type { Fake } from '../phone/device';
import { flatten } from '../phone/views';

/** iOS 26 lets a drag to the right from anywhere close a screen, unless that is switched off. */
export default (({ model, problems, renderer }) => ({
  views: {
    RNSScreen: {
      onProps: ({ tag, props }, before) => {
        if (model.platform !== 'ios' || before || props.gestureEnabled === false) return;
        const isPushed = flatten(renderer.root).some(
          ({ type, children }) =>
            type === 'RNSScreenStack' && children.findIndex((screen) => screen.tag === tag) > 0,
        );
        if (isPushed && props.fullScreenSwipeEnabled !== 'false')
          problems.push('A drag to the right, as of a chart or a carousel, would close the screen');
      },
    },
  },
})) satisfies Fake;
