import { appStateMiddleWare } from '../core/appState/middleware';
import { checkPorts } from '../core/port';
import { createStore, type Reducers } from '../core/store/createStore';
import { createLockedReducer } from '../navigation/lockedReducer';
import { screenTracking } from '../navigation/screenTracking';
import { slicesInOrder } from '../navigation/slices';
import { createNavigation } from '../navigation/standalone';
import { createRootNavigator } from '../navigation/tree';
import { registerEventHandlers } from './eventHandlers';
import { areas } from './areas';
import { fillPorts } from './ports';

fillPorts();
checkPorts();
registerEventHandlers();

const rootNavigator = createRootNavigator(areas);

const nav = { slices: { nav: { at: 20, reducer: createLockedReducer(rootNavigator) } } };

export const rootStore = createStore(slicesInOrder([nav, ...areas]) as Partial<Reducers>, [
  appStateMiddleWare,
  screenTracking,
]);

export const navigation = createNavigation(rootNavigator, rootStore);
