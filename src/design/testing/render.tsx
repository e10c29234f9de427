import { render as renderBare } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { type Look, Surroundings } from './Surroundings';

/** Draws a widget with the theme, a store and filled ports around it. */
export const render = (element: ReactElement, look: Look = {}) =>
  renderBare(element, { wrapper: ({ children }) => <Surroundings {...look}>{children}</Surroundings> });
