import type { Fake } from '../phone/device';
import { textOf } from '../phone/views';

const sidePaddings = [
  'padding',
  'paddingHorizontal',
  'paddingLeft',
  'paddingRight',
  'paddingStart',
  'paddingEnd',
];

/** Android shrinks a text to its whole width, but draws it within its padding: what no longer fits is lost. */
export default (({ model, problems }) => ({
  views: {
    RCTText: {
      onProps: (view) => {
        const { props } = view;
        if (model.platform === 'ios' || !props.adjustsFontSizeToFit) return;
        if (sidePaddings.some((name) => Number(props[name]) > 0))
          problems.push(`"${textOf(view)}" may lose its last word to its padding`);
      },
    },
  },
})) satisfies Fake;
