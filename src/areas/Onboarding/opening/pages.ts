import onboardScreenComponents from './onboardScreenComponents';

/** The questions of opening an account. */
export const pages = { ...onboardScreenComponents, LegalAgreements: onboardScreenComponents.OnboardLegalAgreements };
