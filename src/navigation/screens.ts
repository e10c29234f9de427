/** Exactly one of these is shown, depending on who is signed in and whether the app may be used. */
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

/** Pages that must be completed before the investor can continue. Links wait until then. */
export const mandatoryScreens: readonly string[] = ['LegalAgreements', 'Maintenance'];
