export type Props = Record<string, unknown>;

/** React's own record of an element. */
type Fiber = {
  return: Fiber | null;
  memoizedProps: Props | null;
  stateNode: { canonical?: { currentProps: Props } } | null;
};

/** One native view. A change makes a new one with the same tag. */
export type View = {
  tag: number;
  type: string;
  /** As the native half gets them: styles flattened in, handlers left out. */
  props: Props;
  children: View[];
  fiber: Fiber;
};

/** As React was given them, with the handlers. */
export const elementProps = (view: View): Props => view.fiber.stateNode?.canonical?.currentProps ?? {};

/** Tells a view's handler, such as "onLayout", what its native half would. A view that is gone has the `last`. */
export function raise(view: View, handler: string, nativeEvent: object = {}, last?: unknown) {
  const listener = elementProps(view)[handler] ?? last;
  if (typeof listener !== 'function') return;
  listener({ nativeEvent: { target: view.tag, ...nativeEvent }, persist() {}, stopPropagation() {} });
}

/** A property of the nearest element around a view that has it. */
export function propAround(view: View, name: string): unknown {
  for (let fiber: Fiber | null = view.fiber; fiber; fiber = fiber.return) {
    const value = fiber.memoizedProps?.[name];
    if (value !== undefined) return value;
  }
  return undefined;
}

/** The id of the app's screen that draws a view. */
export function screenOf(view: View): string | undefined {
  const id = propAround(view, 'componentId');
  return typeof id === 'string' ? id.split('&')[0] : undefined;
}

/** A tree's root and all below it, parents first. */
export function flatten<Node extends { children: Node[] }>(node: Node, all: Node[] = []): Node[] {
  all.push(node);
  for (const child of node.children) flatten(child, all);
  return all;
}

export const isRawText = ({ type }: View) => type === 'RCTRawText';
export const isText = ({ type }: View) => type === 'RCTText' || type === 'RCTVirtualText';
export const isInput = ({ type }: View) => /TextInput(View)?$/.test(type);
export const isModal = ({ type }: View) => type.endsWith('ModalHostView');
export const isScrollView = ({ type }: View) => type.endsWith('ScrollView');

export const isButton = (view: View) => {
  const { onClick, onResponderRelease } = elementProps(view);
  return Boolean(onClick && onResponderRelease) && !isInput(view);
};

export const isDisabled = ({ props }: View) =>
  (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled === true ||
  props.editable === false;

export const textOf = (view: View): string => {
  if (isRawText(view) || (isInput(view) && view.children.length === 0)) return String(view.props.text ?? '');
  return view.children.map(textOf).join(isText(view) || isInput(view) ? '' : ' ');
};
