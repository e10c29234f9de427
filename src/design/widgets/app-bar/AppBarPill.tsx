import type { ComponentProps } from 'react';

import { Buttons } from '../buttons/older/Buttons';

/** A button beside a page's title. */
export const AppBarPill = (props: ComponentProps<typeof Buttons.Pill>) => (
  <Buttons.Pill height={36} bgColor="background" borderColor="divider" textColor="text.secondary" {...props} />
);
