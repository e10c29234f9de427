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
