import { answer, createCoreStore } from '../../../core/testing';
import { showAlert } from '../../../platform/alert';
import { riskProfile } from './riskProfile';

jest.mock('../../../platform/alert');

test.each<[string, object, (string | RegExp)[]]>([
  ['that was saved but can’t be reloaded', { success: true }, []],
  ['that was refused', { success: false }, [/^Sorry, there was an error/]],
  ['whose response was lost', new TypeError('Failed to fetch'), [/may be changed already/]],
])('a financial profile %s shows the matching message', async (_, reply, messagesShown) => {
  jest.mocked(showAlert).mockClear();
  answer({ 'POST /profile/risk/edit': reply });
  await createCoreStore({ riskProfile: riskProfile.reducer }).dispatch(
    riskProfile.updateRiskRrofileV2({ style: 'moderate' }, 'A1'),
  );
  const messages = jest.mocked(showAlert).mock.calls.map(([, message]) => message);
  expect(messages).toEqual(messagesShown.map((text) => expect.stringMatching(text)));
});
