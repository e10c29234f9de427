const SECRET = /^public_?token$|^metadata_?json$|(account|routing)_?number/i;

/** What may be told of the data of a bank-linking window: tokens and numbers stay in the app. */
export const withoutBankSecrets = (data: unknown): unknown => {
  if (Array.isArray(data)) return data.map(withoutBankSecrets);
  if (!data || typeof data !== 'object') return data;
  return Object.fromEntries(
    Object.entries(data).flatMap(([name, value]) => (SECRET.test(name) ? [] : [[name, withoutBankSecrets(value)]])),
  );
};
