import { useState } from 'react';

import { useRegisterRefreshableComponent } from '../../../../design/widgets/page/refreshContext';
import { useBlendedHomeUiSectionsQuery } from '../../../../graphql/generated/operations';
import { UiHomeScreenContentCard } from './UiHomeScreenContentCard';

/** Featured piece of content, until it is dismissed. */
export const BlendedHomeContentCard = () => {
  const [dismissedId, setDismissedId] = useState<string | null>();
  const { data, refetch } = useBlendedHomeUiSectionsQuery();
  useRegisterRefreshableComponent('blended-home-content', refetch);
  const card = data?.uiHomeScreen?.nativeBlendedHome?.ui?.contentCard;
  if (!card || card.contentId === dismissedId) return null;
  return <UiHomeScreenContentCard data={card} postDismiss={() => setDismissedId(card.contentId)} />;
};
