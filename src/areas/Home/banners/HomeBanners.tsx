import { memo, type PropsWithChildren, useEffect } from 'react';

import { admin } from '../../../core/accounts/admin';
import { useSelector, useStore } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useUser, useUserState } from '../../../core/user/selectors';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useAuthInvalidBank } from '../../Banks/shared/useAuthInvalidBank';
import { useRestriction } from '../../Onboarding/shared/identity/accountRestrictions';
import { useUserUploadRequired } from '../../Onboarding/shared/identity/useUserUploadRequired';
import { AuthInvalidBanner } from './AuthInvalidBanner';
import { PendingFirstInvestment } from './PendingFirstInvestment';
import {
  AccountRestrictedCTA,
  ConfirmEmailBanner,
  HomeWarningBanner,
  UploadCTA,
  VerifyBankCTA,
} from './standingBanners';
import { useRequiredDocsPopup } from './useRequiredDocsPopup';

const HomeWarningBannerQuery = graphql(`
  query HomeWarningBanner {
    homeWarningBanner {
      id
      title
      link
    }
  }
`);

const useVerificationRequiredBank = () =>
  useSelector(
    (state) => admin.getBanks(state).find((bank) => bank.plaidVerificationStatus === 'pending_manual_verification')?.id,
  );

/** Refetches the profiles whenever the home mounts, unless a request is running, as after a return to the app. */
const useNewProfiles = () => {
  const { dispatch, getState } = useStore();
  useEffect(() => {
    if (!admin.profilesRequest(getState()).inFlight) void logFailure(dispatch(admin.fetchProfiles()));
  }, [dispatch, getState]);
};

const HomeBannersContainer = ({ children }: PropsWithChildren) => (
  <>
    <Spacer.V spacing={2} />
    {children}
  </>
);

/** Most urgent issue of the investor, if any. */
const useMostUrgentBanner = () => {
  const { data, refetch } = useQuery(HomeWarningBannerQuery);
  const warning = data?.homeWarningBanner;
  useRefreshOnReturn(refetch);
  const { isRestricted, hasFailed } = useRestriction();
  const isUploadRequired = useUserUploadRequired();
  const bankToVerify = useVerificationRequiredBank();
  const bankToRenew = useAuthInvalidBank();
  const user = useUser();
  const isClient = useUserState() === 'client';
  useNewProfiles();
  // Restricted investors get the page about their restriction, which also leads to the documents.
  useRequiredDocsPopup(isUploadRequired && isClient, isRestricted === false || hasFailed);

  if (bankToRenew) return <AuthInvalidBanner />;
  if (!user?.isVerified) return <ConfirmEmailBanner />;
  if (isRestricted) return <AccountRestrictedCTA docsRequired={isUploadRequired} />;
  // Wait until it is known that no more urgent banner applies.
  if (isRestricted === false && isUploadRequired) {
    return (
      <>
        <UploadCTA />
        {bankToVerify && <Spacer.V spacing={4} />}
        {bankToVerify && <VerifyBankCTA bankAccountId={bankToVerify} />}
        <PendingFirstInvestment />
      </>
    );
  }
  if (isRestricted === false && bankToVerify) return <VerifyBankCTA bankAccountId={bankToVerify} />;
  if (warning?.title) return <HomeWarningBanner title={warning.title} url={warning.link} />;
  return null;
};

/** Strip at the top of the home with the investor's most urgent issue. */
export const HomeBanners = memo(() => {
  const banner = useMostUrgentBanner();
  return banner && <HomeBannersContainer>{banner}</HomeBannersContainer>;
});
