/** Exactly one of these is drawn; which one decides who the investor is and whether the app may be used. */
export const mainScreens = [
  'CheckPin',
  'LegalAgreements',
  'Maintenance',
  '__SignedIn',
  '__Login',
  'Splash',
  'VersionUpgrade',
  'Sandbox',
  'BiometricsFailed',
] as const;

export const rootScreens = ['Main', 'GlobalModal'] as const;

/** What has to pass, or be agreed to, before an investor gets on. Links wait until then. */
export const waitingScreens: readonly string[] = ['LegalAgreements', 'Maintenance'];
