/** Formats a partly typed phone number for its input. Autofill may add the country code 1. */
export const formatPhoneNumber = (text?: string | null) => {
  const raw = (text ?? '').replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
  const parts = [raw.slice(0, 3), raw.slice(3, 6), raw.slice(6, 10)];
  return { raw, formatted: parts.filter(Boolean).join(' - ') };
};

export const maskPhoneNumber = (phone: string) => `(xxx) xxx-${phone.slice(-4)}`;
