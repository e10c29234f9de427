import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { FP } from './financial/FinancialProfile';
import { PersonalProfileView } from './PersonalProfileView';

/** Shows the profile that was selected last. */
export const ProfileView = () => {
  const profile = useSelector((state) => admin.getCurrentProfile(state));
  if (!profile) {
    return (
      <SimplePage
        title="Error"
        Body={
          <VelorText.BodyOne color="text.secondary">
            Sorry it appears you&apos;ve reached this page in error. Please go back and try again.
          </VelorText.BodyOne>
        }
      />
    );
  }
  return (
    <PageContainer name="Profile">
      {profile.type === 'financial' && <FP profile={profile} />}
      {profile.type === 'personal' && <PersonalProfileView profile={profile} />}
    </PageContainer>
  );
};
