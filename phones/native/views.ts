// Views created by React. Copies of a view share its family, and only the last committed tree is on the screen.

export type Props = Record<string, any>;

interface Family {
  tag: number;
  view: string;
  /** React's reference to the view. */
  handle?: unknown;
}

export interface View {
  family: Family;
  props: Props;
  children: View[];
}

export const makeView = (family: Family, props: Props | null, children: View[]): View =>
  // Packages recognise real views by a key like this one.
  Object.assign({ family, props: props ?? {}, children }, { REANIMATED_MAGIC_KEY: true });

export let root = makeView({ tag: 1, view: 'Root' }, null, []);
const shown = new Map<Family, { view: View; parent?: View }>();

export const isShown = (view: View | undefined) => !!view && shown.has(view.family);
/** Latest copy, if it is mounted. */
export const current = (view: View) => shown.get(view.family)?.view ?? view;
export const parentOf = (view: View) => shown.get(view.family)?.parent;
export const findByTag = (tag: number) => [...shown.values()].find(({ view }) => view.family.tag === tag)?.view;

/** Mounts a tree of views and returns the new ones. */
export const show = (children: View[]): View[] => {
  const before = new Set(shown.keys());
  shown.clear();
  root = { ...root, children };
  const place = (view: View, parent?: View) => {
    shown.set(view.family, { view, parent });
    for (const child of view.children) place(child, view);
  };
  place(root);
  return [...shown.values()]
    .map(({ view }) => view)
    .filter(({ family }) => family !== root.family && !before.has(family));
};

export const textOf = ({ props, children }: View): string => (props.text ?? '') + children.map(textOf).join('');

export const shownViews = () =>
  [...shown.values()].map(({ view }) => view).filter(({ family }) => family !== root.family);

let dispatch: (handle: unknown, type: string, payload: object) => void = () => {};
export const listen = (handler: typeof dispatch) => {
  dispatch = handler;
};

let isSending = false;
/** Discrete for changes that an event causes: React renders them before the next task, but not before the next event. */
export const eventPriority = () => (isSending ? 1 : 0);

/** Sends an event of a view to React. */
export const send = ({ family }: View, type: string, payload: object = {}) => {
  isSending = true;
  try {
    dispatch(family.handle, type, { target: family.tag, ...payload });
  } finally {
    isSending = false;
  }
};
