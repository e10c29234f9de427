import {
  useDispatch as useReduxDispatch,
  useSelector as useReduxSelector,
  useStore as useReduxStore,
} from 'react-redux';

import type { Store } from './createStore';
import type { Dispatch, StoreState } from './types';

export const useSelector = useReduxSelector.withTypes<StoreState>();

export const useDispatch = useReduxDispatch.withTypes<Dispatch>();

/** For reading the state later: it does not draw the component again. */
export const useStore = () => useReduxStore() as unknown as Store;

/** Gives a selector the type of the store's state. */
export const makeSelector = <Args extends unknown[], Selected>(
  selector: (state: StoreState, ...args: Args) => Selected,
) => selector;
