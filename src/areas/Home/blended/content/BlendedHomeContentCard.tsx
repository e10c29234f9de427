import { memo } from 'react';

import { useRegisterRefreshableComponent } from '../../../../design/widgets/page/refreshContext';
import { useBlendedHomeUiSectionsQuery } from '../../../../graphql/generated/operations';
import { UiHomeScreenContentCard } from './UiHomeScreenContentCard';

/** Featured piece of content, until it is dismissed. */
export const BlendedHomeContentCard = memo(() => {
  const { data, refetch } = useBlendedHomeUiSectionsQuery();
  useRegisterRefreshableComponent('blended-home-content', refetch);
  const card = data?.uiHomeScreen?.nativeBlendedHome?.ui?.contentCard;
  return card ? <UiHomeScreenContentCard data={card} /> : null;
});
