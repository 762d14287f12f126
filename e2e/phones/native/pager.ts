import type { Fake } from '../phone/device';
import { raise } from '../phone/views';

export default (({ renderer, clock }) => ({
  views: {
    RNCViewPager: {
      onProps: (view, before) => {
        if (!before) renderer.onlyChild.set(view.tag, Number(view.props.initialPage ?? 0));
      },
      onCommand: (view, command, [page]) => {
        if (!command.startsWith('setPage')) return;
        renderer.onlyChild.set(view.tag, Number(page));
        clock.after(1, () => raise(view, 'onPageSelected', { position: page }));
      },
    },
  },
})) satisfies Fake;
