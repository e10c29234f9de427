import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { gotoDocumentsUpload } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { glyphs } from '../../../design/foundations/icons/glyphs.data';
import { themedIcon } from '../../../design/foundations/icons/themedIcon';
import { openChat } from '../../../design/ports';
import { openLink } from '../../../navigation/openLink';
import { Banner, WarningBanner } from './Banner';

const EnvelopeIcon = themedIcon(glyphs['envelope-simple']);

export const ConfirmEmailBanner = () => {
  const dispatch = useDispatch();
  return (
    <Banner
      IconLeft={<EnvelopeIcon />}
      text="Confirm Email"
      fullstoryElementName="confirm-email-cta"
      onPress={() => dispatch(goto('VerifyEmail'))}
    />
  );
};

export const AccountRestrictedCTA = ({ docsRequired }: { docsRequired: boolean }) => {
  const dispatch = useDispatch();
  const remedy = docsRequired ? 'Please verify your account.' : 'Please contact support.';
  return (
    <WarningBanner
      title="Account Issue"
      text={`Due to recent activity, your account is on hold. ${remedy}`}
      fullstoryElementName="account-restricted-cta"
      onPress={() => void logFailure(dispatch(docsRequired ? gotoDocumentsUpload() : openChat()))}
    />
  );
};

export const UploadCTA = () => {
  const dispatch = useDispatch();
  return (
    <WarningBanner
      text="Documents Needed"
      fullstoryElementName="document-upload-cta"
      onPress={() => dispatch(gotoDocumentsUpload())}
    />
  );
};

export const VerifyBankCTA = ({ bankAccountId }: { bankAccountId: string }) => {
  const dispatch = useDispatch();
  return (
    <WarningBanner
      text="Verify Bank Account"
      fullstoryElementName="verify-bank-cta"
      onPress={() => dispatch(admin.gotoBank(bankAccountId))}
    />
  );
};

export const HomeWarningBanner = ({ title, url }: { title: string; url?: string | null }) => {
  const dispatch = useDispatch();
  return <WarningBanner text={title} onPress={() => void (url && dispatch(openLink(url)))} />;
};
