import { combineReducers, configureStore, type Middleware, type Store as ReduxStore } from '@reduxjs/toolkit';

import { RESET_APP } from './appReset';
import type { Dispatch, RecordAction, SliceReducer, StoreState } from './types';

export type Reducers = { [Name in keyof StoreState]: SliceReducer<StoreState[Name]> };

export type Store = Omit<ReduxStore<StoreState>, 'dispatch'> & { dispatch: Dispatch };

/** Combines the slices. An app reset keeps only the navigation state. */
const createRootReducer = (reducers: Partial<Reducers>) => {
  const combined = combineReducers(reducers as Reducers);
  return (state: StoreState | undefined, action: RecordAction): StoreState =>
    combined(action.type === RESET_APP && state ? ({ nav: state.nav } as StoreState) : state, action);
};

/** Checks for non-serializable state are off, because this state contains functions. */
export const createStore = (reducers: Partial<Reducers>, middleware: Middleware[] = []): Store =>
  configureStore({
    reducer: createRootReducer(reducers),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(middleware),
    devTools: __DEV__,
  });
