import type { ReactNode } from 'react';

import { Icon } from '../../../design/foundations/icons/Icon';
import { useColor } from '../../../design/foundations/theme/colors';
import type { FundingV3State } from './fundingState';

type PreferenceOption = {
  value: NonNullable<FundingV3State['investingPreference']>;
  title: string;
  subtitle: string;
  icon: ReactNode;
};

export const usePreferenceForkOptions = (): PreferenceOption[] => {
  const fill = useColor('text.primary');
  return [
    {
      value: 'diy_preference',
      title: 'Choose my own investments',
      subtitle: 'Select which strategies to add to your portfolio.',
      icon: <Icon.InvestmentPreference.DIY fill={fill} />,
    },
    {
      value: 'recommendation_preference',
      title: 'Get a recommended allocation',
      subtitle: 'Tell us how much you want to invest and we’ll allocate your funds.',
      icon: <Icon.InvestmentPreference.Recommended fill={fill} />,
    },
  ];
};
