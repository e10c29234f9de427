/*
 * Shows the referral section under a bar if both the feature flag and the content's own display
 * setting are on. Without content in the context, or without that setting, it shows nothing.
 */
import { HorizontalBar } from '../../../../design/widgets/basics/HorizontalBar';
import { useShouldShowReferralsSection } from '../../shared/flags';
import { useUniversalContentContext } from '../contentContext';
import { ReferralSection } from './ReferralSection';

export const ArticleFooter = () => {
  const { value: areReferralsOn } = useShouldShowReferralsSection();
  const meta = useUniversalContentContext()?.meta;
  if (!areReferralsOn || !meta?.native?.display?.showReferralsSection) return null;
  return (
    <>
      <HorizontalBar />
      <ReferralSection />
    </>
  );
};
