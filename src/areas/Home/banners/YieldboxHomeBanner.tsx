import { useYieldboxHomeBannerQuery } from '../../../graphql/generated/operations';
import { SimpleContentCard } from '../../../sdui/cards/SimpleContentCard';

export const YieldboxHomeBanner = ({ bannerId, dismiss }: { bannerId: string; dismiss: () => void }) => {
  const banner = useYieldboxHomeBannerQuery().data?.yieldboxHomeBanner;
  if (!banner) return null;
  return (
    <SimpleContentCard
      uniqueId={bannerId}
      title={banner.title}
      subtitle={banner.subtitle}
      icon={banner.icon}
      action={banner.action}
      canBeDismissed={banner.canBeDismissed}
      disclosure={banner.disclosure}
      topSpacing={24}
      postDismiss={dismiss}
    />
  );
};
