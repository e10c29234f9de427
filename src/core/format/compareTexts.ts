let collator: Intl.Collator | undefined;

/** Order of two names. On phones, `localeCompare` would create a collator for each comparison, which takes long. */
export const compareTexts = (one: string, other: string) => (collator ??= new Intl.Collator('en')).compare(one, other);
