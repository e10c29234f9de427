/*
 * Renders the terms for investing in crypto as three paragraphs with links inside the sentences.
 * The custodian's names come from settings and the link targets from the shared constants. Text
 * next to a link is written as a string expression, because JSX drops whitespace at line breaks
 * and the words would otherwise run into the link.
 */
import { settings } from '../../../core/config/settings';
import {
  BAKKT_CRYPTO_CUSTOMER_AGREEMENT_URL,
  BAKKT_CRYPTO_DISCLOSURE_URL,
  BAKKT_CRYPTO_PRIVACY_POLICY,
  MAIL_TO_SUPPORT_EMAIL,
  SITE_URL,
  SUPPORT_EMAIL,
  SUPPORT_URL,
} from '../../../core/links';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';

/**
 * The short name is used in the link titles and sentences; legalName appears once, where the last
 * paragraph introduces the short name in brackets.
 */
const { name, legalName } = settings.cryptoCustodian;

/**
 * Derives the visible label from the link's own target, so the two cannot drift apart. Scheme and
 * path are left out. The URL constructor throws on a relative address, so the constants must be
 * absolute.
 */
const hostOf = (url: string) => new URL(url).host;

/**
 * Typed after BodyOne, so a replacement has to accept the same props, including the color that
 * each paragraph sets.
 */
type CryptoTermsProps = { Text?: typeof VelorText.BodyOne };

/** Terms to accept before a first investment in crypto. */
export const CryptoTerms = ({ Text = VelorText.BodyOne }: CryptoTermsProps) => (
  <VelorParagraph>
    <Text color="text.secondary">
      {
        'By tapping “I agree” you acknowledge you are agreeing to our terms with an E-signature that is the legal equivalent of your manual signature: '
      }
      <VelorLink title={`${name} User Agreement`} href={BAKKT_CRYPTO_CUSTOMER_AGREEMENT_URL} />
      {' (which includes Third-Party Power of Attorney and Trading Authorization), '}
      <VelorLink title={`${name} Disclosures`} href={BAKKT_CRYPTO_DISCLOSURE_URL} />
      {', and '}
      <VelorLink title={`${name} Privacy Policy`} href={BAKKT_CRYPTO_PRIVACY_POLICY} />.
    </Text>
    <Text color="text.secondary">
      {'Please head to our website '}
      <VelorLink title={hostOf(SITE_URL)} href={SITE_URL} />
      {' for further details and our full list of disclosures. Contact '}
      <VelorLink title={SUPPORT_EMAIL} href={MAIL_TO_SUPPORT_EMAIL} />
      {' if you have any questions before creating your Velor account or head to our Help Center at '}
      <VelorLink title={hostOf(SUPPORT_URL)} href={SUPPORT_URL} />.
    </Text>
    <Text color="text.secondary">
      {`Cryptocurrencies are offered through ${legalName} ("${name}"). ${name} is not a registered broker-dealer or FINRA member and your cryptocurrency holdings are not FDIC or SIPC insured.`}
    </Text>
  </VelorParagraph>
);
