// The views that React has made. Copies of one share its family; only what was committed last is on the screen.

export type Props = Record<string, any>;

interface Family {
  tag: number;
  view: string;
  /** By which React knows the view. */
  handle?: unknown;
}

export interface View {
  family: Family;
  props: Props;
  children: View[];
}

export const makeView = (family: Family, props: Props | null, children: View[]): View =>
  // Packages know real ones by keys that look like this one.
  Object.assign({ family, props: props ?? {}, children }, { REANIMATED_MAGIC_KEY: true });

export let root = makeView({ tag: 1, view: 'Root' }, null, []);
const shown = new Map<Family, { view: View; parent?: View }>();

export const isShown = (view: View | undefined) => !!view && shown.has(view.family);
/** The newest copy, if it is on the screen. */
export const current = (view: View) => shown.get(view.family)?.view ?? view;
export const parentOf = (view: View) => shown.get(view.family)?.parent;
export const findByTag = (tag: number) => [...shown.values()].find(({ view }) => view.family.tag === tag)?.view;

/** Gives the views that were not there before. */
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

export const shownViews = () =>
  [...shown.values()].map(({ view }) => view).filter(({ family }) => family !== root.family);

let dispatch: (handle: unknown, type: string, payload: object) => void = () => {};
export const listen = (handler: typeof dispatch) => {
  dispatch = handler;
};

/** Tells React what happened to a view. */
export const send = ({ family }: View, type: string, payload: object = {}) =>
  dispatch(family.handle, type, { target: family.tag, ...payload });
