import type { PropsWithChildren } from 'react';

import { useSelector } from '../core/store/hooks';
import { isLoggedIn } from '../core/user/selectors';

/** Unmounts the investor's pages as soon as a log-out clears the user, because they depend on one. */
export const WithUser = ({ children }: PropsWithChildren) => useSelector(isLoggedIn) && children;
