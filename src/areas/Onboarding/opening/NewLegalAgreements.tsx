import { Fragment } from 'react';

import { companyName } from '../../../core/config/config';
import * as links from '../../../core/links';
import { useSelector } from '../../../core/store/hooks';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { type AgreementProps, AgreementsPage } from './AgreementsPage';

export const isIRAType = (type: string) => ['ira_roth', 'ira_traditional', 'ira'].includes(type);

const advisoryAgreements: { [Type in string]?: [title: string, href: string] } = {
  ira_roth: ['Roth IRA Agreement', links.ROTH_IRA_AGREEMENT_URL],
  ira_traditional: ['Traditional IRA Agreement', links.TRADITIONAL_IRA_AGREEMENT_URL],
};

const agreementsFor = (type: string): [title: string, href: string][] => [
  advisoryAgreements[type] ?? ['Advisory Agreement', links.ADVISORY_AGREEMENT_URL],
  ['Velor Terms of Use', links.TERMS_URL],
  ['Velor Customer Agreement', links.APEX_CUSTOMER_AGREEMENT_URL],
  ['Velor Privacy Policy', links.PRIVACY_URL],
  ['Velor Disclosures', links.DISCLOSURES_URL],
  ['Velor Form ADV Part 2A', links.VELOR_FORM_ADV_PART_2A_URL],
  ['Apex General Disclosures', links.APEX_DISCLOSURES_URL],
  ['Apex BD Customer Agreement', links.BD_APEX_AGREEMENT],
  ['Solicitation Agreement', links.SOLICITATION_AGREEMENT_URL],
  ['Solicitation Acknowledgement', links.SOLICITATION_ACKNOWLEDGEMENT_URL],
  ['Form CRS Relationship Summary', links.BD_FORM_CRS],
];

const addressOf = (url: string) => new URL(url).host;

const Witholding = () => (
  <VelorText.BodyTwo color="text.secondary">
    By tapping &quot;I agree&quot; you elect to not have federal and state withholding taken from your IRA distributions
    when you withdraw or convert.
  </VelorText.BodyTwo>
);

const NewUserAgreements = ({ accountType }: { accountType: string }) => {
  const agreements = agreementsFor(accountType);
  const separators = new Map([
    [agreements.length - 2, ' and '],
    [agreements.length - 1, ' '],
  ]);
  return (
    <VelorParagraph spacing={2}>
      <VelorText.BodyTwo color="text.secondary">
        By tapping “I agree” you acknowledge you are agreeing to our terms with an E-signature that is the legal
        equivalent of your manual signature:{' '}
        {agreements.map(([title, href], index) => (
          <Fragment key={title}>
            <VelorLink title={title} href={href} />
            {separators.get(index) ?? ', '}
          </Fragment>
        ))}
        and that you are signing the consent for SSA to disclose your SSN Verification to {companyName} and Socure Inc.
      </VelorText.BodyTwo>
      {isIRAType(accountType) && <Witholding />}
      <VelorText.BodyTwo color="text.secondary">
        Please head to our website <VelorLink title={addressOf(links.SITE_URL)} href={links.SITE_URL} /> for further
        details and our full list of disclosures. Contact{' '}
        <VelorLink title={links.SUPPORT_EMAIL} href={links.MAIL_TO_SUPPORT_EMAIL} /> if you have any questions before
        creating your Velor account or head to our help center at{' '}
        <VelorLink title={addressOf(links.SUPPORT_URL)} href={links.SUPPORT_URL} />.
      </VelorText.BodyTwo>
    </VelorParagraph>
  );
};

export const NewLegalAgreements = (agreement: AgreementProps) => (
  <AgreementsPage
    {...agreement}
    name="Legal Agreements"
    AppBar={<OnboardAppBar.MultiRowBack title="Legal Agreements" />}
  >
    <VelorParagraph spacing={2}>
      <VelorText.BodyTwo color="text.secondary">
        Before we collect the information necessary to open your Velor account you&apos;ll need to agree to the terms
        specified in the documents below.
      </VelorText.BodyTwo>
      <NewUserAgreements accountType={useSelector((state) => state.openAccount.accountType)} />
    </VelorParagraph>
  </AgreementsPage>
);
