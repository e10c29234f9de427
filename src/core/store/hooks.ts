import { useDispatch as useReduxDispatch, useSelector as useReduxSelector } from 'react-redux';

import type { Dispatch, StoreState } from './types';

export const useSelector = useReduxSelector.withTypes<StoreState>();

export const useDispatch = useReduxDispatch.withTypes<Dispatch>();

/** Gives a selector the type of the store's state. */
export const makeSelector = <Args extends unknown[], Selected>(
  selector: (state: StoreState, ...args: Args) => Selected,
) => selector;
