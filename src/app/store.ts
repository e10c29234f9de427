import { createStore, type Reducers } from '../core/store/createStore';
import { createNavReducer } from '../navigation/router/createNavReducer';
import { slicesInOrder } from '../navigation/slices';
import { createRootNavigator } from '../navigation/tree';
import { features } from './features';
import { fillPorts } from './ports';

fillPorts();

export const rootNavigator = createRootNavigator(features);

const nav = { slices: { nav: { at: 20, reducer: createNavReducer(rootNavigator) } } };

export const rootStore = createStore(slicesInOrder([nav, ...features]) as Partial<Reducers>);
