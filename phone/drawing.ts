/** The side of the phone that draws: it holds what the application has put on the screen, and reports touches. */
import type { Clock } from './clock.ts';

/** What React hands out for each element. */
export type Handle = {
  return?: Handle;
  memoizedProps?: {
    navigation?: { navigate?: (name: string, params?: object) => void };
  };
};
export type Drawn = {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  handle: Handle;
  children: Drawn[];
};
type Dispatch = (handle: Handle, event: string, data: object) => void;
type Measured = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;

const WIDTH = 390;
const HEIGHT = 844;
/** Pages and what lies over them are as large as the phone, all else is a short line. */
const boxOf = ({ name, props }: Drawn) => {
  const isLayer = props.position === 'absolute' && props.top !== undefined && props.bottom !== undefined;
  return isLayer || /Scroll|Screen|Pager|SafeArea/.test(name)
    ? [0, Number(props.top) || 0, WIDTH, HEIGHT]
    : [0, 0, 300, 40];
};

export function createDrawing(clock: Clock) {
  const roots = new Map<number, Drawn[]>();
  const known = new Set<number>();
  let dispatch: Dispatch = () => {};

  const send = (to: Drawn, event: string, data: object = {}) =>
    dispatch(to.handle, event, { target: to.tag, ...data });
  const later = (wait: number, to: Drawn, event: string, data?: object) =>
    clock.add(() => send(to, event, data), wait);

  /** What stands on the screen for the first time hears how large it is, and that it has appeared. */
  function appear(one: Drawn) {
    if (!known.has(one.tag)) {
      known.add(one.tag);
      const [x, y, width, height] = boxOf(one);
      if (one.props.onLayout) later(0, one, 'topLayout', { layout: { x, y, width, height } });
      if (one.name === 'RNSScreen')
        for (const event of ['topWillAppear', 'topAppear']) later(350, one, event);
      if (one.name.includes('ModalHostView')) later(50, one, 'topShow');
    }
    one.children.forEach(appear);
  }

  const copy = (one: Drawn, children: Drawn[], props?: object) => ({
    ...one,
    props: { ...one.props, ...props },
    children,
  });
  const measure = (one: Drawn, done: Measured) => {
    const [x, y, width, height] = boxOf(one) as [number, number, number, number];
    done(x, y, width, height, x, y);
  };
  const measureLayout = (one: Drawn, _to: Drawn, _fail: unknown, done: Measured) => measure(one, done);

  const manager: Record<string, unknown> = {
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: Drawn['props'] | null,
      handle: Handle,
    ): Drawn => ({
      tag,
      name,
      props: props ?? {},
      handle,
      children: [],
    }),
    // New children are appended afterwards.
    cloneNodeWithNewChildren: (one: Drawn) => copy(one, []),
    cloneNodeWithNewProps: (one: Drawn, props: object) => copy(one, one.children, props),
    cloneNodeWithNewChildrenAndProps: (one: Drawn, props: object) => copy(one, [], props),
    appendChild(parent: Drawn, child: Drawn) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set: Drawn[], child: Drawn) => void set.push(child),
    completeRoot(root: number, set: Drawn[]) {
      roots.set(root, set);
      set.forEach(appear);
    },
    registerEventHandler(handler: Dispatch) {
      dispatch = handler;
    },
    measure,
    measureInWindow: measure,
    measureLayout,
    getBoundingClientRect: boxOf,
    getRelativeLayoutMetrics: boxOf,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const parentOf = (wanted: Drawn, list = [...roots.values()].flat(), parent?: Drawn): Drawn | undefined => {
    for (const one of list) {
      const found = one.tag === wanted.tag ? parent : parentOf(wanted, one.children, one);
      if (found) return found;
    }
    return undefined;
  };

  return {
    roots,
    send,
    /** What the application draws with; the rest moves or measures what a journey does not see. */
    manager: new Proxy(manager, {
      get: (all, name) => (typeof name === 'symbol' ? undefined : (all[name] ??= () => undefined)),
    }),
    /** What it asks of the elements that stand there. */
    elements: {
      getParentNode: (one: Drawn) => parentOf(one)?.handle ?? null,
      getChildNodes: ({ children }: Drawn) => children.map(({ handle }) => handle),
      isConnected: () => true,
      getBoundingClientRect: boxOf,
      getOffset: () => [null, 0, 0],
      getScrollPosition: () => [0, 0],
      getScrollSize: (one: Drawn) => boxOf(one).slice(2),
      getInnerSize: (one: Drawn) => boxOf(one).slice(2),
      getBorderWidth: () => [0, 0, 0, 0],
      getTagName: ({ name }: Drawn) => `RN:${name}`,
      measure,
      measureInWindow: measure,
      measureLayout,
    },
  };
}

export type Drawing = ReturnType<typeof createDrawing>;
