import type { ComponentType } from 'react';

/** The page of widgets is a page of the browser only. */
export const Gallery: ComponentType | undefined = undefined;
