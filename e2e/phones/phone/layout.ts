import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import type { Model } from './models';
import { isInput, isModal, isText, type Props, textOf, type View } from './views';

export type Box = { x: number; y: number; width: number; height: number };

/** A view's place in its parent, and in the window with every scroll view at its start. */
export type Place = { local: Box; box: Box };

type Length = number | `${number}%`;
type Setter = (node: Node, value: never) => void;

/** "space-between" is `SpaceBetween` to Yoga. */
const member = <T>(enumeration: Record<string, T | string>, value: string) =>
  enumeration[value.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase())] as T;

const setters: Record<string, Setter> = {
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  flexDirection: (node, value) => node.setFlexDirection(member(FlexDirection, value)),
  flexWrap: (node, value) => node.setFlexWrap(value === 'nowrap' ? Wrap.NoWrap : member(Wrap, value)),
  justifyContent: (node, value) => node.setJustifyContent(member(Justify, value)),
  alignItems: (node, value) => node.setAlignItems(member(Align, value)),
  alignSelf: (node, value) => node.setAlignSelf(member(Align, value)),
  alignContent: (node, value) => node.setAlignContent(member(Align, value)),
  position: (node, value) => node.setPositionType(member(PositionType, value)),
  overflow: (node, value) => node.setOverflow(member(Overflow, value)),
  display: (node, value) => node.setDisplay(member(Display, value)),
};
for (const side of [
  '',
  'Top',
  'Right',
  'Bottom',
  'Left',
  'Start',
  'End',
  'Horizontal',
  'Vertical',
] as const) {
  const edge = Edge[side || 'All'];
  setters[`margin${side}`] = (node, value: Length) => node.setMargin(edge, value);
  setters[`padding${side}`] = (node, value: Length) => node.setPadding(edge, value);
  setters[`border${side}Width`] = (node, value: number) => node.setBorder(edge, value);
  setters[side.toLowerCase() || 'inset'] = (node, value: Length) => node.setPosition(edge, value);
}

/** An estimate: no font is read. */
function textSize(text: string, props: Props, room: number) {
  const fontSize = Number(props.fontSize ?? 14);
  const widths = text.split('\n').map((line) => line.length * fontSize * 0.5);
  const limit = room > 0 ? room : Number.MAX_SAFE_INTEGER;
  const lines = widths.reduce((sum, width) => sum + Math.max(Math.ceil(width / limit), 1), 0);
  return {
    width: Math.min(Math.max(...widths), limit),
    height:
      Math.min(lines, Number(props.numberOfLines) || lines) * Number(props.lineHeight ?? fontSize * 1.2),
  };
}

const shift = ({ transform }: Props, axis: 'translateX' | 'translateY') =>
  Array.isArray(transform) ? transform.reduce((sum, step) => sum + (Number(step[axis]) || 0), 0) : 0;

const isLeaf = (view: View) => isText(view) || isInput(view);
const ownWindow = (view: View) => isModal(view) || view.type === 'RNSFullWindowOverlay';

/** React Native still has the engine make its early versions' mistakes. */
const config = Yoga.Config.create();
config.setErrata(Errata.All);

/** Lays the views out with the phones' own flexbox engine. */
export function layOut(root: View, { width, height }: Model): Map<number, Place> {
  const build = (view: View): Node => {
    const node = Yoga.Node.create(config);
    const props = view === root || ownWindow(view) ? { position: 'absolute', width, height } : view.props;
    for (const [name, value] of Object.entries(props)) {
      if (typeof value === 'number' || typeof value === 'string') setters[name]?.(node, value as never);
    }
    if (isLeaf(view)) node.setMeasureFunc((room) => textSize(textOf(view), view.props, room));
    else for (const [index, child] of view.children.entries()) node.insertChild(build(child), index);
    return node;
  };

  const places = new Map<number, Place>();
  const read = (view: View, node: Node | undefined, parent: Box) => {
    // What stands inside a text is wherever that is.
    const { left = 0, top = 0, ...size } = node?.getComputedLayout() ?? { ...parent, left: 0, top: 0 };
    const local = { x: left, y: top, width: size.width || 0, height: size.height || 0 };
    const x = ownWindow(view) ? 0 : parent.x + left + shift(view.props, 'translateX');
    const y = ownWindow(view) ? 0 : parent.y + top + shift(view.props, 'translateY');
    const box = { ...local, x, y };
    places.set(view.tag, { local, box });
    for (const [index, child] of view.children.entries()) {
      read(child, isLeaf(view) ? undefined : node?.getChild(index), box);
    }
  };

  const top = build(root);
  top.calculateLayout(width, height);
  read(root, top, { x: 0, y: 0, width, height });
  top.freeRecursive();
  return places;
}
