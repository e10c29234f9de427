import { call, type RunningService, startService } from '../testing';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const BEN = 'ben+nobank@example.com';

const post = (path: string, body: object, signedInAs?: string) => call(service, path, { signedInAs, body });

const mutate = async (email: string, field: string, given: Record<string, string>, fields = '') => {
  const args = Object.entries(given).map(([name, value]) => `${name}: ${JSON.stringify(value)}`);
  const mutation = args.length ? `${field}(${args.join(', ')})` : field;
  const { data, errors } = await post('/graphql', { query: `mutation { ${mutation} ${fields} }` }, email);
  return errors ? 'refused' : data[field];
};

const linkToken = async (given = {}) =>
  (await mutate(BEN, 'createPlaidLinkTokenV2', given, '{ linkToken }')).linkToken as string;

const add = (email: string, plaidPublicToken: string, externalBankAccountId = 'demo-checking-4417') =>
  mutate(
    email,
    'addBankAccountV2',
    {
      label: 'Mine',
      accountId: email === BEN ? 'B1-nobank' : 'B1',
      externalBankAccountId,
      plaidPublicToken,
      verificationStatus: 'automatically_verified',
    },
    '{ id plaidVerificationStatus }',
  );

const tick = async (institutionId = 'ins_demo') => {
  const token = await linkToken();
  const { publicToken } = await post('/bank-link/tick', { token, institutionId, accounts: ['demo-checking-4417'] });
  return { token, publicToken };
};

test('only an account that its owner selected is linked, once', async () => {
  const { token, publicToken } = await tick();
  const refused = [
    await add('ben@example.com', publicToken),
    await add(BEN, 'made-up'),
    await add(BEN, publicToken, 'demo-savings-8820'),
  ];
  expect(refused).toEqual(['refused', 'refused', 'refused']);
  expect(service.world.banks.some(({ accountId }) => accountId === 'B1-nobank')).toBe(false);

  const { id } = await add(BEN, publicToken);
  expect(await post('/bank-link/tick', { token, accounts: ['demo-savings-8820'] })).toMatchObject({ success: false });
  await mutate(BEN, 'removeBankAccount', { bankId: id });
  expect(await add(BEN, publicToken)).toBe('refused');
});

test('only the right amounts verify a bank linked by number; the third wrong attempt is the last', async () => {
  const { publicToken } = await tick('ins_numbers');
  const { id, plaidVerificationStatus } = await add(BEN, publicToken);
  expect(plaidVerificationStatus).toBe('pending_manual_verification');
  const verify = () => mutate(BEN, 'verifyBankAccount', { sourceId: id }, '{ id }');
  const { microdepositLinkToken: token } = await mutate(
    BEN,
    'createPlaidMicroDepositToken',
    { sourceId: id },
    '{ microdepositLinkToken }',
  );
  const confirm = (first: string, second: string) => post('/bank-link/verify', { token, first, second });
  expect([await confirm('1', '2'), await confirm('3', '4')]).toMatchObject([{ hasTries: true }, { hasTries: true }]);
  expect(await verify()).toBe('refused');
  expect(await confirm('34', '12')).toMatchObject({ publicToken: expect.any(String) });
  expect(await verify()).toEqual({ id });

  const bank = service.world.banks.find((entry) => entry.id === id)!;
  Object.assign(bank, { verification: 'pendingInWindow' });
  const again = await mutate(BEN, 'createPlaidMicroDepositToken', { sourceId: id }, '{ microdepositLinkToken }');
  const last = { token: again.microdepositLinkToken, first: '1', second: '2' };
  expect(await post('/bank-link/verify', last)).toMatchObject({ hasTries: false });
  expect(await post('/bank-link/verify', { ...last, first: '12', second: '34' })).toMatchObject({ hasTries: false });
});

test('a link is renewed only by a run for that bank', async () => {
  const email = 'ben+relink@example.com';
  const sourceId = 'bank-B1-relink';
  const bank = service.world.banks.find(({ id }) => id === sourceId)!;
  const { linkToken: token } = await mutate(email, 'createPlaidLinkTokenV2', { sourceId }, '{ linkToken }');
  const { publicToken } = await post('/bank-link/renew', { token });
  expect(await mutate(BEN, 'updatePlaidToken', { sourceId, accessToken: publicToken }, '{ id }')).toBe('refused');
  expect(bank.linkStatus).toBe('authInvalid');
  await mutate(email, 'updatePlaidToken', { sourceId, accessToken: publicToken }, '{ id }');
  expect(bank.linkStatus).toBe('linked');
});
