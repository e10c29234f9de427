/*
 * Shows a fixed legal text about moving money between the brokerage account and the crypto
 * custodian's account. The names of the clearing firm and the custodian are put into the
 * paragraphs once, when the module loads, and the screen renders the finished texts in order. It
 * has no state and no action of its own.
 */
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { settings } from '../../../core/config/settings';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

/**
 * Read at import time, so a later change to settings would not reach the paragraphs. clearingFirm
 * goes into the sentences as it is, whereas cryptoCustodian is an object whose name is taken
 * below.
 */
const { clearingFirm: clearing, cryptoCustodian } = settings;
const custodian = cryptoCustodian.name;

/**
 * Array order is reading order, and it matters: “such instructions” in the third text refers back
 * to the two before it. Each text is also its own React key, so no two may be identical. The last
 * one names neither firm and is a plain string.
 */
const paragraphs = [
  `You authorize and instruct ${clearing} to accept your instructions to transfer funds, in the amount that you specify, from your brokerage account to an account in the name of ${custodian}, to pay for your purchases of cryptocurrency. These funds are wired to the bank account of ${custodian}, which is outside the custody and control of Velor and ${clearing}, and you authorize this. Neither Velor nor ${clearing} can monitor or recall the funds once they are wired. ${custodian} is not a registered broker-dealer. After the transfer your funds no longer have SIPC coverage, nor the protection of the customer segregation rules of the Securities Exchange Act of 1934.`,
  `You authorize and instruct ${clearing} to accept all instructions to deposit funds into your brokerage account from the account of ${custodian}, when ${custodian} so instructs.`,
  `You agree to hold Velor and ${clearing} harmless for following such instructions, whichever way the funds move.`,
  'This authorization and limited power of attorney remains in force for ten years. Each request to transfer money out of or into your brokerage account is deemed to renew it. You may revoke it at any time for what comes after.',
];

/** Explains the risk of moving money out of the brokerage account for crypto. */
export const CryptoRiskDisclosureScreen = () => (
  <FullStoryView name="FundingV3/CryptoRiskDisclosure" trackRendered fillParent>
    <SimplePage
      title="Risk Disclosures"
      Body={
        <>
          <VelorText.SubtitleOne>Authorization and limited power of attorney</VelorText.SubtitleOne>
          <Spacer.V spacing={4} />
          <VelorParagraph padLast>
            {paragraphs.map((text) => (
              <VelorText.BodyTwo key={text}>{text}</VelorText.BodyTwo>
            ))}
          </VelorParagraph>
        </>
      }
    />
  </FullStoryView>
);
