import type { PropsWithChildren } from 'react';

import { useSelector } from '../core/store/hooks';
import { isLoggedIn } from '../core/user/selectors';

/** The investor's pages go at once when a log-out forgets the investor: they rely on one. */
export const WithUser = ({ children }: PropsWithChildren) => useSelector(isLoggedIn) && children;
