import type { ComponentType } from 'react';

/** The gallery only exists in the browser. */
export const Gallery: ComponentType | undefined = undefined;
