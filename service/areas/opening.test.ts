import { call as callService, type RunningService, startService } from '../testing';
import { accountTotal } from '../world/portfolio';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const as = (signedInAs: string) => (path: string, body?: object) => callService(service, path, { signedInAs, body });

const cleo = 'cleo@example.com';
const address = { line1: '1 New Street', line2: '', city: 'Ithaca', state: 'NY', zipCode: '14850' };
const application = {
  address,
  accountType: 'ira_roth',
  birthday: '1981-09-23',
  citizenship: 'citizen',
  phone: '5556667788',
  ssn: '987-65-4321',
  goalRetirementAge: '67',
};

test.each([
  ['SSN Mismatch', { ssn: '111-22-3333' }],
  ['Goal retirement age less than current age', { goalRetirementAge: '40', birthday: '1960-01-01' }],
  ['already have an account', { accountType: 'individual' }],
  ['enter your address', { address: { ...address, line1: ' ' } }],
  ['at least 18', { birthday: `${new Date().getFullYear() - 10}-01-01`, goalRetirementAge: '67' }],
])('an application is refused with "%s" for %j', async (message, answers) => {
  const before = service.world.accounts.length;
  const reply = await as(cleo)('/profile', { profile: { ...application, ...answers }, skipSSNCheck: false });
  expect(reply).toMatchObject({ success: false, errorMsg: expect.stringContaining(message) });
  expect(service.world.accounts).toHaveLength(before);
});

test('an accepted application opens an empty account and prefills the next one', async () => {
  const call = as(cleo);
  const profile = { ...application, ssn: '111-22-3333' };
  const { accountId } = await call('/profile', { profile, skipSSNCheck: true });
  const { accounts } = await call('/user/v2/accounts');
  expect(accounts.at(-1)).toMatchObject({ accountId, accountType: 'ira_roth', active: true, value: 0 });
  expect(accounts.at(-1).flags.hasRiskProfile).toBe(true);
  expect(accountTotal(service.world, accountId)).toBe(0);

  const { profile: known } = await call('/profile/autopopulate?accountType=ira_roth');
  expect(known).toMatchObject({ address, goalRetirementAge: '67' });
  expect(known).not.toHaveProperty('ssn');
  expect(await as('cleo+blank@example.com')('/profile/autopopulate?accountType=ira_roth')).toEqual({ success: true });
});

test('an address is corrected, refused, or accepted as typed', async () => {
  const validate = (line1: string) => as(cleo)('/profile/address/validate', { address: { ...address, line1 } });
  expect(await validate('91 orchard rd.')).toMatchObject({ validAsIs: false, line1: '91 Orchard Road' });
  expect(await validate('5 Unheard-of Way')).toMatchObject({ validAsIs: true });
  expect(await validate('1 Nowhere')).toMatchObject({ success: false });
  const { predictions } = await as(cleo)('/places/autocomplete/json?input=91%20orch');
  const { result } = await as(cleo)(`/places/details/json?place_id=${predictions[0].place_id}`);
  expect(result.formatted_address).toBe('91 Orchard Road, Ithaca, NY 14850, USA');
});

test('a phone number is accepted only with the code sent to it', async () => {
  const confirm = () => as(cleo)('/user/sms-verification/confirm', { phone: '5550001111', code: '246810' });
  expect((await confirm()).success).toBe(false);
  await as(cleo)('/user/sms-verification/send', { phone: '5550001111' });
  expect((await confirm()).success).toBe(true);
});

test('corrections change the application and the profile, and clear its issues after a while', async () => {
  const call = as('hugo@example.com');
  const countIssues = async () => (await call('/account/issues')).request?.issues.length ?? 0;
  const payload = {
    DOB: { data: { dob: '1988-04-12' } },
    SSN: { data: { ssn: '987-65-4323' } },
    ADDRESS: { data: { ...address } },
  };
  expect(await countIssues()).toBe(3);
  expect(await call('/account/issues', { payload })).toMatchObject({ success: false });
  const visa = { VISA_EXPIRATION: { data: { visaExpiry: '2090-01-01' } } };
  expect(await call('/account/issues', { payload: { ...payload, ...visa } })).toEqual({ success: true });
  const hugo = service.findInvestor('hugo@example.com')!;
  expect(hugo.application).toMatchObject({ birthday: '1988-04-12', address });
  expect(hugo).toMatchObject({ birthday: '04/12/1988', ssnLast4: '4323' });
  expect((await call('/user/v2/profiles')).profiles[0].address).toEqual(address);
  expect(await countIssues()).toBe(3);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31_000);
  expect(await countIssues()).toBe(0);
  jest.restoreAllMocks();
});

test('crypto agreements are accepted per account, and never for an IRA', async () => {
  const call = as('ada@example.com');
  expect(await call('/account/join-crypto?accountId=A2', {})).toMatchObject({ success: false });
  const { account } = await call('/account/join-crypto?accountId=A3', {});
  expect(account).toMatchObject({ accountId: 'A3', flags: { hasAcceptedCryptoLegalAgreements: true } });
  const { accounts } = await call('/user/v2/accounts');
  expect(accounts.map(({ flags }: typeof account) => flags.hasAcceptedCryptoLegalAgreements)).toEqual([
    true,
    false,
    true,
  ]);
});
