import type { ComponentProps, ReactNode } from 'react';

import { AppBar } from '../app-bar/AppBar';
import { VelorPadded } from '../basics/VelorPadded';

type PaddedProps = ComponentProps<typeof VelorPadded>;

type TemplateHeaderProps = PaddedProps & {
  appBarType?: 'multi-row' | 'multi-row-no-back' | 'none';
  appBarTitle?: string;
  appBarSubtitle?: ReactNode;
  appBarCTA?: ReactNode;
  appBarBackRowCTA?: ReactNode;
};

export const TemplateHeader = ({
  appBarType = 'multi-row',
  appBarTitle = '',
  appBarSubtitle,
  appBarCTA,
  appBarBackRowCTA,
  style,
  children,
  ...padded
}: TemplateHeaderProps) => {
  const titleRow = { title: appBarTitle, subtitle: appBarSubtitle, CTA: appBarCTA };
  return (
    <VelorPadded
      horizontalOnly
      useFlex={padded.flex !== undefined}
      {...padded}
      style={[{ position: 'relative' }, style]}
    >
      {appBarType === 'multi-row' && <AppBar.MultiRow {...titleRow} BackRowCTA={appBarBackRowCTA} />}
      {appBarType === 'multi-row-no-back' && <AppBar.BlankMultiRow {...titleRow} />}
      {children}
    </VelorPadded>
  );
};
