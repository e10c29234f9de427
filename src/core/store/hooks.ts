import { useDispatch as useReduxDispatch, useSelector as useReduxSelector } from 'react-redux';

import type { Dispatch, StoreState } from './types';

export const useSelector = useReduxSelector.withTypes<StoreState>();

export const useDispatch = useReduxDispatch.withTypes<Dispatch>();
