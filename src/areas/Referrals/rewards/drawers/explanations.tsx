import { SUPPORT_EMAIL, useReferralAgreementUrl } from '../../../../core/links';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorHighlight, VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import { VelorLink } from '../../../../design/widgets/basics/VelorLink';
import { type ExplanationProps, ReferralFaqWrapper } from './ReferralFaqWrapper';

const LegalTermsText = () => (
  <>
    <Spacer.V spacing={5} />
    <VelorText.BodyTwo color="text.secondary">
      To view details of the program, please review our{' '}
      <VelorLink renderText href={useReferralAgreementUrl()}>
        <VelorHighlight>Legal Terms</VelorHighlight>
      </VelorLink>
      {`, or reach out to ${SUPPORT_EMAIL} for any questions.`}
    </VelorText.BodyTwo>
  </>
);

export const FeeBreakPromoExplanation = (props: ExplanationProps) => (
  <ReferralFaqWrapper {...props}>
    <VelorText.BodyTwo color="text.secondary">
      In order to participate, share your referral link with a friend. Make sure they sign up from the link you send
      them to ensure you get credit for the referral. You will then get rewarded if they invest{' '}
      <VelorBold>
        <VelorUnderline vdlColor="text.secondary">before</VelorUnderline>
      </VelorBold>{' '}
      Jan 1, 2023.{'\n\n'}You will get <VelorBold>25% off</VelorBold> Velor Advisory fees on each of your next two
      referrals. Your friend will get their portfolio managed by Velor for free for 100 days.{'\n\n'}After you refer
      more than two friends, you’ll receive a cash reward up to $10K for each of your subsequent referrals. Your fee
      breaks will not expire unless your referral closes their Velor account within 180 days of investing.
    </VelorText.BodyTwo>
  </ReferralFaqWrapper>
);

export const FeeBreakWhichFees = (props: ExplanationProps) => (
  <ReferralFaqWrapper {...props}>
    <VelorText.BodyTwo color="text.secondary">
      The limited Refer 2 friends, save up to 50% offer is available until December 31 and applies only to the annual
      Velor Advisory Fees. Strategy expenses that may be charged by our partners, or miscellaneous charges will still
      apply.{'\n\n'}This offer will stack on top of other fee offsets or promotions that you may be eligible for.
    </VelorText.BodyTwo>
    <LegalTermsText />
  </ReferralFaqWrapper>
);

export const CashPromoExplanation = (props: ExplanationProps) => (
  <ReferralFaqWrapper {...props}>
    <VelorText.BodyTwo color="text.secondary">
      In order to participate, share your referral link with a friend. Make sure they sign up from the link you send
      them to ensure you get credit for the referral. Get rewarded with a cash bonus up to <VelorBold>10K</VelorBold>.
      {'\n\n'}Once your friend signs up and invests, your cash bonus will be automatically deposited into your cash
      strategy within your individual investing account.
    </VelorText.BodyTwo>
    <LegalTermsText />
  </ReferralFaqWrapper>
);
