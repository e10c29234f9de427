import { useEffect, useSyncExternalStore } from 'react';

import { createMark } from '../../../core/mark';

let count = 0;
const isAnyPresent = createMark();

const change = (by: 1 | -1) => {
  count += by;
  isAnyPresent.set(count > 0);
};

/** For a sheet, as long as anything of it can be seen. */
export const useEnterSheets = () => {
  useEffect(() => {
    change(1);
    return () => change(-1);
  }, []);
};

/** For what comes by itself and must not lie over something that people are reading. */
export const useIsAnySheetPresent = () => useSyncExternalStore(isAnyPresent.follow, isAnyPresent.get);
