import { parseAddress, parseAnswers } from './answers';

const address = { line1: '5 New Road', city: 'Salem', state: 'OR', zipCode: '97301' };
const answers = {
  currentAddressIsValid: 'no',
  preTaxIncome: '$75,000.00',
  preTaxHouseholdIncome: '',
  taxFilingStatus: 'marriedJointly',
  address,
};

test('incomes are sent in whole dollars, and an address may lack an apartment', () => {
  expect(parseAnswers(answers)).toEqual({
    currentAddressIsValid: 'no',
    preTaxIncome: 75_000,
    preTaxHouseholdIncome: null,
    taxFilingStatus: 'marriedJointly',
    address: { line1: '5 New Road', line2: '', city: 'Salem', state: 'OR', zip: '97301' },
  });
  expect(parseAnswers({ ...answers, preTaxHouseholdIncome: '$52.75' })?.preTaxHouseholdIncome).toBe(52);
  // Answer to a form element of the type "NUMBER".
  expect(parseAnswers({ ...answers, preTaxIncome: 75_000 })?.preTaxIncome).toBe(75_000);
  expect(parseAnswers({ ...answers, currentAddressIsValid: 'yes', address: undefined })?.address).toBeNull();
});

test.each<[string, object]>([
  ['another word for yes', { currentAddressIsValid: 'Yes' }],
  ['no income', { preTaxIncome: '$0.50' }],
  ['an income without digits', { preTaxIncome: '$' }],
  ['a negative income', { preTaxIncome: -5 }],
  ['an unknown filing status', { taxFilingStatus: 'widowed' }],
  ['a move without an address', { address: undefined }],
  ['a move to half an address', { address: { ...address, city: undefined } }],
])('%s: nothing is sent', (_, wrong) => {
  expect(parseAnswers({ ...answers, ...wrong })).toBeUndefined();
});

test('an address may have an empty line, but only the apartment may be missing', () => {
  expect(parseAddress({ ...address, line2: '' })?.line2).toBe('');
  expect(parseAddress({ ...address, zipCode: undefined })).toBeNull();
});
