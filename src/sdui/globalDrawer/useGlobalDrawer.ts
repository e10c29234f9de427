import { createContext, useContext } from 'react';

import { throwErrorSafe } from '../../core/reporting/errors';
import type { JsonObject } from '../../utils/json';

export type OpenDrawer = (drawerId: string, props?: JsonObject) => void;

type GlobalDrawer = { openDrawer: OpenDrawer; closeDrawer: () => void };

export const GlobalDrawerContext = createContext<GlobalDrawer | null>(null);

let openFromAnywhere: OpenDrawer = () => {};

/** Only for the provider, which registers how to open its drawers. */
export const setOpenDrawer = (open: OpenDrawer) => {
  openFromAnywhere = open;
};

/** Opens a drawer from store actions, which can't use hooks. */
export const openGlobalDrawer: OpenDrawer = (drawerId, props) => openFromAnywhere(drawerId, props);

const noDrawer: GlobalDrawer = { openDrawer: () => {}, closeDrawer: () => {} };

/** Opens a drawer by its id, above every page. */
export const useGlobalDrawer = () => {
  const drawer = useContext(GlobalDrawerContext);
  if (drawer) return drawer;
  throwErrorSafe(
    new Error(
      'Cannot find global drawer context. Make sure you have GlobalDrawerProvider within the components tree above',
    ),
  );
  return noDrawer;
};
