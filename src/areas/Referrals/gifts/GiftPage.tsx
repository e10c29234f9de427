import type { ReactNode } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { useNavigation } from '../../../navigation/hooks';

/** Frame of all gift card pages. */
export const GiftPage = ({ children }: { children: ReactNode }) => (
  <FullStoryView name={`${useNavigation().state.routeName}-screen`} fillParent>
    <VelorBackground>{children}</VelorBackground>
  </FullStoryView>
);
