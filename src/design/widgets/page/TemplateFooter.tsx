import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spacer } from '../../foundations/layout/Spacer';
import { useColor } from '../../foundations/theme/colors';
import { VelorPadded } from '../basics/VelorPadded';

type TemplateFooterProps = ComponentProps<typeof VelorPadded> & { variant?: 'none' | 'bordered' };

export const TemplateFooter = ({ variant = 'none', style, children, ...padded }: TemplateFooterProps) => {
  const { bottom } = useSafeAreaInsets();
  const borderColor = useColor('surface.divider');
  const border = variant === 'bordered' && { borderTopWidth: 1, borderColor, paddingTop: 20 };
  return (
    <VelorPadded
      horizontalOnly
      useFlex={padded.flex !== undefined}
      {...padded}
      style={[border, style, { paddingBottom: 8 }]}
    >
      {children}
      {bottom === 0 && <Spacer.V spacing={2} />}
    </VelorPadded>
  );
};
