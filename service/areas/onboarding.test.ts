import { runQuery, call, type RunningService, startService } from '../testing';
import { demo } from '../world/investors';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const send = async (body: string | FormData, headers: Record<string, string> = {}) => {
  const authorization = `Bearer ${service.tokenFor('nia@example.com')}`;
  const type: Record<string, string> = typeof body === 'string' ? { 'content-type': 'application/json' } : {};
  const reply = await fetch(`${service.url}/graphql`, {
    method: 'POST',
    headers: { authorization, ...type, ...headers },
    body,
  });
  return (await reply.json()) as Record<string, any>;
};

test('a phone number is stored only with the code sent to that number', async () => {
  const nia = service.findInvestor('nia@example.com')!;
  const set = (phone: string, headers = {}) =>
    send(
      JSON.stringify({ query: `mutation { setOnboardingData(input: { phone: "${phone}" }) { success } }` }),
      headers,
    );
  const query = 'mutation { sendOnboardingPhoneVerification(phone: "(555) 010-0199") { token } }';
  const { token } = (await send(JSON.stringify({ query }))).data.sendOnboardingPhoneVerification;
  const headers = { 'Velor-MFA-Token': token, 'Velor-MFA-Code': demo.codes.Sms };

  expect((await set('5550100199')).errors[0].extensions).toMatchObject({
    code: 'MFA_REQUIRED',
    action: 'SetOnboardingPhone',
  });
  expect((await set('5550100100', headers)).errors[0].extensions.code).toBe('MFA_VERIFICATION_FAILED');
  expect(nia.phone).toBe('5552223344');
  expect((await set('5550100199', headers)).data.setOnboardingData).toEqual({ success: true });
  expect(nia.phone).toBe('5550100199');
});

test('an uploaded document is accepted, an empty or a text file isn’t', async () => {
  const nia = service.findInvestor('nia@example.com')!;
  nia.documents.push({ type: 'ADDRESS', status: 'NEEDS_SUBMISSION' });
  const upload = (content: string, type = 'image/png') => {
    const form = new FormData();
    const query = `mutation UploadIdvRequirement($file: Upload!) {
      uploadIdvRequirement(type: ADDRESS, file: $file) { type status } }`;
    form.set('operations', JSON.stringify({ operationName: 'UploadIdvRequirement', query, variables: { file: null } }));
    form.set('map', JSON.stringify({ 0: ['variables.file'] }));
    form.set('0', new File([content], 'bill.png', { type }));
    return send(form);
  };
  expect((await upload('')).errors).toHaveLength(1);
  expect((await upload('a text', 'text/plain')).errors).toHaveLength(1);
  expect(nia.documents[0]?.status).toBe('NEEDS_SUBMISSION');
  expect((await upload('a picture')).data.uploadIdvRequirement).toEqual({ type: 'ADDRESS', status: 'SUBMITTED' });
  expect(service.controls.callsOf('UploadIdvRequirement')).toHaveLength(3);
});

test('a profile can be changed after each kind of asset was answered', async () => {
  const signedInAs = 'ada@example.com';
  const existingAssets = { 'real-estate': 'lt500K', etfs: 'lt10K' };
  await call(service, '/profile/risk/edit?accountId=A1', { signedInAs, body: { riskProfile: { existingAssets } } });
  const { upsertPersonalInfo } = await runQuery(
    `mutation { upsertPersonalInfo(data: { netWorth: "lt1M" }) {
      personalInfo { financialProfile { netWorth investedAssets { key value } } } } }`,
    signedInAs,
    service.backend,
  );
  expect(upsertPersonalInfo.personalInfo.financialProfile).toEqual({
    netWorth: 'lt1M',
    investedAssets: [
      { key: 'realEstate', value: 'lt500K' },
      { key: 'etfs', value: 'lt10K' },
    ],
  });
});
