import { createContext, useCallback, useContext } from 'react';
import {
  useDispatch as useReduxDispatch,
  useSelector as useReduxSelector,
  useStore as useReduxStore,
} from 'react-redux';

import type { Store } from './createStore';
import type { Dispatch, StoreState } from './types';

/** How much a part of the app sees of the state. */
export const StateInSight = createContext((state: StoreState) => state);

export const useSelector = <Selected>(
  select: (state: StoreState) => Selected,
  isEqual?: (one: Selected, other: Selected) => boolean,
) => {
  const see = useContext(StateInSight);
  return useReduxSelector(
    useCallback((state: StoreState) => select(see(state)), [select, see]),
    isEqual,
  );
};

export const useDispatch = useReduxDispatch.withTypes<Dispatch>();

/** For reading the state later: it does not draw the component again. */
export const useStore = () => useReduxStore() as unknown as Store;

/** Gives a selector the type of the store's state. */
export const makeSelector = <Args extends unknown[], Selected>(
  selector: (state: StoreState, ...args: Args) => Selected,
) => selector;
