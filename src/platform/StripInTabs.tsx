import type { ReactElement } from 'react';

/** Needed around horizontal scroll views inside a `TabView`: otherwise Android turns the tab instead. */
export const StripInTabs = ({ children }: { children: ReactElement }) => children;
