import { useEffect } from 'react';

import { throwErrorSafe } from '../../../../core/reporting/errors';

type UnhandledProps = { part: 'title' | 'header' | 'body' | 'footer'; type: unknown };

/** Reports a type that this version of the app doesn't know, and renders nothing. */
export const Unhandled = ({ part, type }: UnhandledProps) => {
  useEffect(() => {
    throwErrorSafe(new Error(`Unhandled ${part}.type for DrawerSplashAnnouncement: ${String(type)}`));
  }, [part, type]);
  return null;
};
