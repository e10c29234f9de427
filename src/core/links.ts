import { documentFilmsUrl, documentsUrl, IOS_APP_ID } from './config/config';
import { settings } from './config/settings';
import { ENABLE_REWARDS_V2 } from './flags/keys';
import { useFeatureFlag } from './flags/reads';

// URLs and addresses that screens open.

const { sites, appStoreSlug, applicationId, supportEmail, rolloverEmail } = settings;
const disclosures = `${documentsUrl}/disclosures`;
const videos = `${documentFilmsUrl}/library/video`;
const retirementPlans = `${sites.taxAuthority}/retirement-plans`;

export const APP_STORE_LINK = `${sites.appStore}/us/app/${appStoreSlug}/id${IOS_APP_ID}`;
export const PLAY_STORE_LINK = `${sites.playStore}/store/apps/details?id=${applicationId}`;

export const SITE_URL = sites.main;
/** Page where people without the app accept an invitation. */
export const joinUrl = (referralCode: string) => `${SITE_URL}/join-now?r=${encodeURIComponent(referralCode)}`;
export const DISCLOSURES_URL = `${sites.main}/disclosures/`;
export const LEGAL_URL = `${sites.mainDomain}/legal`;
export const TERMS_URL = `${sites.secondary}/terms`;
export const PRIVACY_URL = `${sites.secondary}/privacy-policy`;

export const SUPPORT_URL = sites.helpCentre;
export const SUPPORT_TWO_FACTOR_AUTH_URL = `${sites.helpCentre}/en_us/two-factor-authentication-S1qpqyKB5`;
export const FEES_URL = `${sites.helpCentre}/en_us/velor-s-fees-B1lNrytB9`;
export const INVESTOR_RELATIONS_CALL_URL = sites.callBooking;
/** Image for booking a support call; empty if this build has none. */
export const SUPPORT_AGENT = settings.supportAgent;
export const SUPPORT_EMAIL = supportEmail;
export const MAIL_TO_SUPPORT_EMAIL = `mailto:${SUPPORT_EMAIL}`;
export const ROLLOVER_EMAIL = rolloverEmail;
export const MAIL_TO_ROLLOVER_EMAIL = `mailto:${ROLLOVER_EMAIL}`;

export const ADVISORY_AGREEMENT_URL = `${disclosures}/VelorInvest_Account_Management_Agreement.pdf`;
export const NRQ_CUSTOMER_AGREEMENT_URL = `${disclosures}/NRQ_Customer_Agreement.pdf`;
export const SOLICITATION_AGREEMENT_URL = `${disclosures}/VelorInvest_Solicitation_Agreement.pdf`;
export const SOLICITATION_ACKNOWLEDGEMENT_URL = `${disclosures}/Velor+Invest+-+Solicitation+Acknowledgment.pdf`;
export const ROTH_IRA_AGREEMENT_URL = `${disclosures}/Velor_Roth_IRA_Agreement.pdf`;
export const TRADITIONAL_IRA_AGREEMENT_URL = `${disclosures}/Velor_Traditional_IRA_Agreement.pdf`;
export const IRA_COMPARISON_PNG_URL = `${disclosures}/Roth_vs_Traditional_IRA_Mobile.png`;
export const GIFT_CARD_TERMS_URL = `${disclosures}/Velor_Gift_Card_Terms.pdf`;
export const FEE_SCHEDULE_URL = `${disclosures}/Velor_Fee_Schedule.pdf`;
export const VELOR_FORM_ADV_PART_2A_URL = `${disclosures}/VelorInvest_FormADV_Part2A_Wrap_Brochure.pdf`;
export const FORM_CRS_RELATIONSHIP_SUMMARY = `${documentsUrl}/library/Velor_Form_CRS.pdf`;
export const RECURRING_TRANSFERS_DISCLOSURES_URL = `${disclosures}/Velor_Recurring_Transfers_Risks_and_Disclosures.pdf`;
export const PROMO_TERMS_URL = `${disclosures}/First_Deposit_Promo_terms.pdf`;

export const REFERRAL_AGREEMENT_URL = SOLICITATION_AGREEMENT_URL;
export const REFERRAL_AGREEMENT_2022_URL = `${disclosures}/VelorInvest_Solicitation_Agreement_2022.pdf`;

export const APEX_CUSTOMER_AGREEMENT_URL = `${disclosures}/Apex%20Clearing%20Corporation%20-%20Customer%20Account%20Agreement.pdf`;
export const APEX_DISCLOSURES_URL = `${disclosures}/APEX_Annual_Disclosure_Statement.pdf`;
export const APEX_SWEEP_PROGRAM_BANKS_URL = `${disclosures}/APEX_Sweep-Program-Bank-List-3.13.23_u.pdf`;

export const BAKKT_CRYPTO_CUSTOMER_AGREEMENT_URL = `${sites.cryptoCustodian}/user-agreement`;
export const BAKKT_CRYPTO_PRIVACY_POLICY = `${sites.cryptoCustodian}/privacy-policy`;
export const BAKKT_CRYPTO_DISCLOSURE_URL = `${sites.cryptoCustodian}/disclosures`;

export const BD_PRIVACY_POLICY = `${disclosures}/BD_Privacy_Policy.pdf`;
export const BD_ADVISORY_AGREEMENT = `${disclosures}/BD_Advisory_Agreement.pdf`;
export const BD_APEX_AGREEMENT = `${disclosures}/Apex_BD_Customer_Agreement.pdf`;
export const BD_FORM_CRS = `${disclosures}/Velor_Form_CRS_BD.pdf`;
export const BD_OPERATIONAL_UPDATES = `${disclosures}/operational_updates.pdf`;

export const CASH_APY_DISCLOSURES_URL = `${disclosures}/Velor+Cash+APY+Disclosures+.pdf`;
export const CASH_APY_TERMS_URL = `${disclosures}/Velor+Cash+Sweep+Program+Terms+and+Conditions.pdf`;
export const CASH_APY_ANNOUNCEMENT_VIDEO_SQUARE_URL = `${videos}/20220617_velor_cash_announcement_square.mp4`;
export const CASH_APY_ANNOUNCEMENT_VIDEO_LANDSCAPE_URL = `${videos}/20220617_velor_cash_announcement_landscape.mp4`;

export const DEPOSIT_INSURER_URL = sites.depositInsurer;
export const SECURITIES_INSURER_URL = sites.securitiesInsurer;

export const IRS_EARLY_WITHDRAWAL_URL = `${retirementPlans}/hardships-early-withdrawals-and-loans`;
export const IRS_ELIGIBLE_ROLLOVER_URL = `${retirementPlans}/plan-participant-employee/rollovers-of-retirement-plan-and-ira-distributions`;
export const IRS_IRA_CONTRIBUTION_LIMIT_URL = `${retirementPlans}/plan-participant-employee/retirement-topics-ira-contribution-limits`;

/** Referral agreement that matches this user's rewards program. */
export const useReferralAgreementUrl = () =>
  useFeatureFlag(ENABLE_REWARDS_V2, 'v1') === 'v2' ? REFERRAL_AGREEMENT_2022_URL : REFERRAL_AGREEMENT_URL;
