import { createContext, useCallback, useContext } from 'react';
import {
  useDispatch as useReduxDispatch,
  useSelector as useReduxSelector,
  useStore as useReduxStore,
} from 'react-redux';

import type { Store } from './createStore';
import type { Dispatch, StoreState } from './types';

/** Filters the state that a subtree reads through `useSelector`. */
export const VisibleStateContext = createContext((state: StoreState) => state);

export const useSelector = <Selected>(
  select: (state: StoreState) => Selected,
  isEqual?: (one: Selected, other: Selected) => boolean,
) => {
  const see = useContext(VisibleStateContext);
  return useReduxSelector(
    useCallback((state: StoreState) => select(see(state)), [select, see]),
    isEqual,
  );
};

export const useDispatch = useReduxDispatch.withTypes<Dispatch>();

/** For reading the state in callbacks: doesn't re-render the component. */
export const useStore = () => useReduxStore() as unknown as Store;

/** Adds the store's state type to a selector. */
export const makeSelector = <Args extends unknown[], Selected>(
  selector: (state: StoreState, ...args: Args) => Selected,
) => selector;
