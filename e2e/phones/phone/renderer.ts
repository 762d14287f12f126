import type { Clock } from './clock';
import { type Box, layOut, type Place } from './layout';
import type { Model } from './models';
import { elementProps, flatten, type Props, raise, type View } from './views';

const ROOT_TAG = 1;
/** Between a view's drawing and the app's hearing of its size. */
const SIZE_DELAY = 20;

type Dispatch = (fiber: View['fiber'], type: string, event: object) => void;

/** What a kind of native view does by itself. */
export type ViewWatcher = {
  /** When it appears (nothing is `before`), and whenever its properties change. */
  onProps?: (view: View, before: Props | undefined) => void;
  onGone?: (view: View) => void;
  onCommand?: (view: View, command: string, args: unknown[]) => void;
};

const nowhere = { x: 0, y: 0, width: 0, height: 0 };
const [DISCRETE, CONTINUOUS, DEFAULT, IDLE] = [1, 2, 3, 4];

/** The native half of React's renderer: keeps the views as plain objects and tells them their places. */
export class Renderer {
  root: View = { tag: ROOT_TAG, type: 'Root', props: {}, children: [], fiber: {} as View['fiber'] };
  readonly watchers = new Map<string, ViewWatcher>();
  /** By tag, for views that show one of their children at a time. */
  readonly onlyChild = new Map<number, number>();
  private places: Map<number, Place> | undefined;
  private mounted = new Map<number, { view: View; layout: string }>();
  private isMountDue = false;
  private dispatch: Dispatch | undefined;
  private priority = DEFAULT;

  constructor(
    private model: Model,
    private clock: Clock,
  ) {}

  /** What React calls. */
  readonly manager = {
    createNode: (
      tag: number,
      type: string,
      _root: number,
      props: Props | null,
      fiber: View['fiber'],
    ): View => ({
      tag,
      type,
      props: { ...props },
      children: [],
      fiber,
    }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: Props): View => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [],
    }),
    appendChild: (parent: View, child: View) => parent.children.push(child),
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (root: number, children: View[]) => {
      // React still empties a window that has been closed.
      if (root === this.root.tag) this.commit(children);
    },
    registerEventHandler: (dispatch: Dispatch) => {
      this.dispatch = dispatch;
    },
    dispatchCommand: (view: View, command: string, args: unknown[]) =>
      this.watchers.get(view.type)?.onCommand?.(view, command, args),
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.find(tag),
    unstable_DiscreteEventPriority: DISCRETE,
    unstable_ContinuousEventPriority: CONTINUOUS,
    unstable_DefaultEventPriority: DEFAULT,
    unstable_IdleEventPriority: IDLE,
    unstable_getCurrentEventPriority: () => this.priority,
  };

  /** Views are drawn in this window from now on. */
  openWindow(tag: number) {
    this.root = { ...this.root, tag };
    this.commit([]);
  }

  /** After the window has another size. */
  layOutAgain() {
    this.commit(this.root.children);
  }

  find(tag: number): View | undefined {
    return flatten(this.root).find((view) => view.tag === tag);
  }

  placeOf({ tag }: View): Place {
    this.places ??= layOut(this.root, this.model);
    return this.places.get(tag) ?? { local: nowhere, box: nowhere };
  }

  /** One end of a touch, which React's own responder system then hands to whoever wants it. */
  touch(view: View, type: 'topTouchStart' | 'topTouchEnd', at = this.placeOf(view).box) {
    const { x, y, width, height } = at;
    const [locationX, locationY] = [width / 2, height / 2];
    const point = { pageX: x + locationX, pageY: y + locationY, locationX, locationY };
    const touch = { ...point, identifier: 0, target: view.tag, timestamp: this.clock.now };
    const touches = type === 'topTouchStart' ? [touch] : [];
    this.priority = DISCRETE;
    this.dispatch?.(view.fiber, type, { ...touch, touches, changedTouches: [touch] });
    this.priority = DEFAULT;
  }

  private commit(children: View[]) {
    this.root = { ...this.root, children };
    this.places = undefined;
    if (!this.isMountDue) this.clock.after(1, () => this.mount());
    this.isMountDue = true;
  }

  private mount() {
    this.isMountDue = false;
    const before = this.mounted;
    const views = flatten(this.root).map((view) => ({ view, local: this.placeOf(view).local }));
    this.mounted = new Map();
    const left = new Set(views.map(({ view }) => view.tag));
    for (const { view } of before.values()) {
      if (!left.has(view.tag)) this.watchers.get(view.type)?.onGone?.(view);
    }
    for (const { view, local } of views) {
      const last = before.get(view.tag);
      const layout = view.props.onLayout ? JSON.stringify(local) : '';
      this.mounted.set(view.tag, { view, layout });
      if (layout && layout !== last?.layout) this.tellSize(view, local);
      if (view.props !== last?.view.props) this.watchers.get(view.type)?.onProps?.(view, last?.view.props);
    }
  }

  /** Late, as a phone does, and even if React has taken the view away by then but not yet forgotten it. */
  private tellSize(view: View, layout: Box) {
    const { onLayout } = elementProps(view);
    this.clock.after(SIZE_DELAY, () => raise(view, 'onLayout', { layout }, onLayout));
  }
}
