import { Fragment } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import * as links from '../../../core/links';
import { gotoHomeTab } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import type { Legal } from '../../../core/user/userState';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { showAlert } from '../../../platform/alert';
import { type AgreementProps, AgreementsPage } from './AgreementsPage';

const documents = [
  ['Form CRS', links.BD_FORM_CRS],
  ['Advisory Policy', links.ADVISORY_AGREEMENT_URL],
  ['Velor BD Privacy Policy', links.PRIVACY_URL],
  ['Apex BD Customer Agreement', links.BD_APEX_AGREEMENT],
  ['Operational Updates', links.BD_OPERATIONAL_UPDATES],
] as const;

const WHATS_NEW =
  'We have made updates to our terms of service so we can continue creating the best investment products for clients. Please read and review the updates below.';

export const UpdatedLegalAgreements = ({ legal, ...agreement }: AgreementProps & { legal: Legal }) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const decline = () => {
    void track('user-declined-legal-agreements', { version: legal.version });
    dispatch(gotoHomeTab());
  };
  const confirmDecline = () =>
    showAlert(
      'Are you sure?',
      'Our updated terms of service enable us to bring you more products and features. Not agreeing may limit the functionality available to your account over time.',
      [{ text: "I'm sure", onPress: decline }, { text: 'Go back' }],
    );
  return (
    <AgreementsPage
      {...agreement}
      name="Updated Legal Agreements"
      AppBar={
        <AppBar.CloseMultiRow
          title="Updates to our Legal Agreements and Terms of Service"
          onClosePress={confirmDecline}
        />
      }
    >
      <VelorParagraph spacing={4}>
        <VelorText.BodyTwo color="text.secondary">{legal.whatsNew || WHATS_NEW}</VelorText.BodyTwo>
        <VelorText.BodyOne color="text.secondary">
          {documents.map(([title, href], index) => (
            <Fragment key={title}>
              {index > 0 && '\n\n'}
              <VelorLink title={title} href={href} />
            </Fragment>
          ))}
        </VelorText.BodyOne>
      </VelorParagraph>
    </AgreementsPage>
  );
};
