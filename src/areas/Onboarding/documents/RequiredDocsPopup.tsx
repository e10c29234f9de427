import { useEffect } from 'react';

import { settings } from '../../../core/config/settings';
import { goto } from '../../../core/navigation/commands';
import { gotoHomeTab } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { useUserName } from '../../../core/user/selectors';
import { byDesign } from '../../../design/foundations/byDesign';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { illustration } from '../../../design/server/illustration';
import { SduiImage } from '../../../design/server/SduiImage';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useNavigationFocus } from '../../../navigation/hooks';
import { useShouldShowAccountRestrictedPopup } from '../shared/identity/accountRestrictions';
import { DocumentSvg } from './list/DocumentSvg';
import { useRequiredDocumentList } from './requirements';

const picture = illustration('small-108/upload-documents_108');

const Illustration = byDesign(
  () => <DocumentSvg width={100} />,
  () => <SduiImage imageAsset={picture} width={108} height={108} />,
);

const restricted = {
  reason: 'Your account is on hold due to recent activity.',
  outcome: 'reactivate your account',
};
const onHold = {
  reason: 'Your investment is on hold because we need to first verify your account details.',
  outcome: 'complete your investment',
};

/** Explains which documents are needed, and why. */
export const RequiredDocsPopup = () => {
  const dispatch = useDispatch();
  const { documents, error, refetch, needsUpload } = useRequiredDocumentList();
  const isFocused = useNavigationFocus();
  // Documents can be approved while the popup is open.
  useEffect(() => {
    if (isFocused && !needsUpload) dispatch(gotoHomeTab());
  }, [isFocused, needsUpload, dispatch]);
  const { reason, outcome } = useShouldShowAccountRestrictedPopup() ? restricted : onHold;
  const name = useUserName() || 'Hello';
  if (error) return <ErrorSimplePage retry={refetch} />;
  return (
    <PageContainer name="required-documents-popup">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.AppBarExitCTA text="Close" onPress={() => dispatch(gotoHomeTab())} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <Illustration />
          <VelorText.Heading3 style={{ marginTop: 6 }}>
            {`${name[0]!.toUpperCase()}${name.slice(1)}, you need to upload documents in order to verify your account.`}
          </VelorText.Heading3>
          <Spacer.V spacing={4} />
          <VelorText.BodyTwo color="text.secondary">
            {`${reason} We require this additional step to help protect your account from fraud.`}
          </VelorText.BodyTwo>
          <Spacer.V spacing={4} />
          <VelorText.BodyTwo color="text.secondary">
            {`Once the following document(s) are verified, we will ${outcome}:`}
          </VelorText.BodyTwo>
          <Spacer.V spacing={4} />
          {documents?.map((document) => (
            <Row key={document.type} style={{ alignItems: 'flex-start' }}>
              <VelorText.SubtitleTwo color="text.secondary">•</VelorText.SubtitleTwo>
              <Spacer.H spacing={1} />
              <VelorText.SubtitleTwo color="text.secondary">{document.name}</VelorText.SubtitleTwo>
            </Row>
          ))}
          <Spacer.V spacing={4} />
          <VelorText.BodyTwo color="text.secondary">
            {`If you have any questions please email ${settings.supportEmail}.`}
          </VelorText.BodyTwo>
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Spacer.V spacing={4} />
          <Buttons.Primary active text="Verify Account" onPress={() => dispatch(goto('Upload/RequiredList'))} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};
