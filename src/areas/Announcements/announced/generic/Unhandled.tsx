import { useEffect } from 'react';

import { throwErrorSafe } from '../../../../core/reporting/errors';

type UnhandledProps = { part: 'title' | 'header' | 'body' | 'footer'; type: unknown };

/** Stands for a part of a newer kind than this version of the app knows. */
export const Unhandled = ({ part, type }: UnhandledProps) => {
  useEffect(() => {
    throwErrorSafe(new Error(`Unhandled ${part}.type for DrawerSplashAnnouncement: ${String(type)}`));
  }, [part, type]);
  return null;
};
