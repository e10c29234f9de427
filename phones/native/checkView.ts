import { reportFault } from './outside.ts';
import { packageViews } from './packages.ts';

const reactNativeViews =
  /^(RCT|ModalHostView|ActivityIndicatorView|AndroidHorizontalScroll|AndroidProgressBar|AndroidSwipeRefresh|AndroidSwitch|AndroidTextInput|PullToRefreshView|SafeAreaView|Switch)/;
/** Expo's views are checked when their module is requested. */
const expoViews = /^ViewManagerAdapter_/;
const known = [reactNativeViews, expoViews, ...packageViews];

export const checkView = (name: string) => {
  if (!known.some((views) => views.test(name))) reportFault(`The build has no native view ${name}`);
};
