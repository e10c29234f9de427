import { tellFault } from './outside.ts';
import { packageViews } from './packages.ts';

const reactNativeViews =
  /^(RCT|ModalHostView|ActivityIndicatorView|AndroidHorizontalScroll|AndroidProgressBar|AndroidSwipeRefresh|AndroidSwitch|AndroidTextInput|PullToRefreshView|SafeAreaView|Switch)/;
/** Expo's have been asked for by their module before. */
const expoViews = /^ViewManagerAdapter_/;
const known = [reactNativeViews, expoViews, ...packageViews];

export const checkView = (name: string) => {
  if (!known.some((views) => views.test(name))) tellFault(`The build has no native view ${name}`);
};
