import { type PropsWithChildren, useEffect } from 'react';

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

/** Loads the investor's profiles again whenever the home is opened. After an absence they are on their way already. */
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

/** What is most urgent for the investor to see to, if anything. */
const useMostUrgent = () => {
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
  // Who is restricted is led to the page about that, which leads to the documents, too.
  useRequiredDocsPopup(isUploadRequired && isClient, isRestricted === false || hasFailed);

  if (bankToRenew) return <AuthInvalidBanner />;
  if (!user?.isVerified) return <ConfirmEmailBanner />;
  if (isRestricted) return <AccountRestrictedCTA docsRequired={isUploadRequired} />;
  // Not before it is known that nothing worse is the matter.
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

/** The strip at the top of the home that tells what the investor has to see to. */
export const HomeBanners = () => {
  const banner = useMostUrgent();
  return banner && <HomeBannersContainer>{banner}</HomeBannersContainer>;
};
