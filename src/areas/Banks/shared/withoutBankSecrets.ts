const SECRET = /^public_?token$|^metadata_?json$|(account|routing)_?number/i;

/** Removes tokens and account numbers from a bank-linking window's data, for logs and analytics. */
export const withoutBankSecrets = (data: unknown): unknown => {
  if (Array.isArray(data)) return data.map(withoutBankSecrets);
  if (!data || typeof data !== 'object') return data;
  return Object.fromEntries(
    Object.entries(data).flatMap(([name, value]) => (SECRET.test(name) ? [] : [[name, withoutBankSecrets(value)]])),
  );
};
