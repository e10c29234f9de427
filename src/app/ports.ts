import { allRouteNames, getRouteNames } from '../navigation/routeNames';
import { features } from './features';

/** Fills what the lower layers ask of the higher ones. */
export const fillPorts = () => {
  const routeNames = allRouteNames(features);
  getRouteNames.fill(() => routeNames);
};
