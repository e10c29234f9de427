import type { AppConfigHomeBannerQueryQuery } from '../../../graphql/generated/operations';
import { SimpleContentCard } from '../../../sdui/cards/SimpleContentCard';

/** A banner whose content is part of the investor's configuration. */
export const NativeHomeBanner = ({ apiData }: { apiData?: AppConfigHomeBannerQueryQuery['user'] }) => {
  const { native, enabled, bannerId } = apiData?.appConfig?.homeBanner ?? {};
  if (!native || !enabled || !bannerId) return null;
  return (
    <SimpleContentCard
      key={bannerId}
      uniqueId={bannerId}
      title={native.title}
      subtitle={native.subtitle}
      icon={native.icon}
      action={native.action}
      isChevronEnabled={native.isChevronEnabled}
      canBeDismissed={native.canBeDismissed}
      topSpacing={24}
    />
  );
};
