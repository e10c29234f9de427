import type { MfaFormat } from '../../src/graphql/generated/schema.ts';
import { calendarDay } from './calendar.ts';
import type { Application, Investor, World } from './types.ts';

/** Log-in data of the demo investors, printed by `npm start`. */
export const demo = {
  password: process.env.DEMO_PASSWORD ?? 'open-sesame',
  /** Cents deposited to verify a bank that was linked by its number. */
  microDeposits: [12, 34],
  codes: { Sms: '246810', Email: '135790', AuthenticatorApp: '112358' },
} as const;

/** "ada+sms@example.com" logs in as Ada with a second factor. */
export const secondFactors: Record<string, MfaFormat> = {
  sms: 'Sms',
  email: 'Email',
  app: 'AuthenticatorApp',
  ssn: 'SsnAndDob',
};

export const LEGAL_VERSION = '1';

/** YYYY-MM-DD, as in an application. */
export const isoBirthdayOf = ({ birthday }: Investor) => {
  const [month, day, year] = birthday.split('/');
  return `${year}-${month}-${day}`;
};

/** Stores an application, or its correction, and updates the investor's personal details from it. */
export const saveApplication = (investor: Investor, application: Application) => {
  const { address, ssn, birthday } = application;
  const [year, month, day] = birthday.split('-');
  Object.assign(investor, { application, address, ssnLast4: ssn.slice(-4), birthday: `${month}/${day}/${year}` });
};

/** Age in whole years. `birthday` is YYYY-MM-DD. */
export const ageOf = ({ now }: World, birthday: string) => {
  const born = new Date(birthday);
  const today = new Date(calendarDay(now));
  const hadBirthday = today.getUTCMonth() * 100 + today.getUTCDate() >= born.getUTCMonth() * 100 + born.getUTCDate();
  return today.getUTCFullYear() - born.getUTCFullYear() - (hadBirthday ? 0 : 1);
};

export const newInvestor = (
  fields: Pick<Investor, 'userId' | 'email' | 'password' | 'firstName' | 'lastName'> & Partial<Investor>,
): Investor => ({
  secondFactor: 'None',
  logIns: 0,
  middleName: '',
  preferredName: '',
  phone: '',
  birthday: '',
  ssnLast4: '',
  address: { line1: '', line2: '', city: '', state: '', zipCode: '' },
  state: 'open',
  isVerified: false,
  legalVersion: LEGAL_VERSION,
  biometricsEnabled: false,
  yieldboxEnabled: false,
  earnsInterest: true,
  defaultAccount: { accountId: '', strategy: 'last' },
  onboardingInfo: {},
  notifications: {},
  flags: {},
  profiles: [],
  chapters: {},
  seen: [],
  documents: [],
  unsuitable: [],
  restrictions: [],
  record: {},
  invitations: [],
  gifts: [],
  ...fields,
});
