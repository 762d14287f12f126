import type { Fake } from '../phone/device';
import type { View } from '../phone/views';

type Answer = (...numbers: number[]) => void;

export default (({ renderer }) => {
  const boxOf = (view: View) => renderer.placeOf(view).box;
  const numbers = (view: View) => {
    const { x, y, width, height } = boxOf(view);
    return [x, y, width, height];
  };
  return {
    modules: {
      NativeDOMCxx: {
        linkRootNode: () => renderer.root,
        isConnected: ({ tag }: View) => renderer.find(tag) !== undefined,
        getChildNodes: ({ tag }: View) => renderer.find(tag)?.children.map(({ fiber }) => fiber) ?? [],
        getBoundingClientRect: numbers,
        measureInWindow: (view: View, answer: Answer) => answer(...numbers(view)),
        measure: (view: View, answer: Answer) => {
          const { local, box } = renderer.placeOf(view);
          answer(local.x, local.y, box.width, box.height, box.x, box.y);
        },
        measureLayout: (view: View, other: View, _onFail: unknown, answer: Answer) => {
          const [{ x, y, width, height }, origin] = [boxOf(view), boxOf(other)];
          answer(x - origin.x, y - origin.y, width, height);
        },
      },
    },
  };
}) satisfies Fake;
