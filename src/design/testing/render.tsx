import { render as renderBare } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { type Look, Surroundings } from './Surroundings';

/** Renders a widget with theme, store and filled ports. */
export const render = (element: ReactElement, look: Look = {}) =>
  renderBare(element, { wrapper: ({ children }) => <Surroundings {...look}>{children}</Surroundings> });
