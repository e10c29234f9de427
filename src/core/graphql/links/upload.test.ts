import { UploadIdvRequirementDocument } from '../../../graphql/generated/operations';
import { GraphQLClient } from '../client';
import { createUploadLink } from './upload';

jest.mock('../../../platform/formFile', () => ({
  toFormFile: async ({ type, name }: { type: string; name: string }) => new File(['content'], name, { type }),
}));

test('a file goes along as a part of a form', async () => {
  const sent = jest.fn(async (_address: string, _request: RequestInit) => {
    const data = { uploadIdvRequirement: null };
    return new Response(JSON.stringify({ data }), { headers: { 'Content-Type': 'application/json' } });
  });
  globalThis.fetch = sent as never;
  const client = new GraphQLClient({
    service: createUploadLink('https://api.test/graphql'),
    readToken: async () => null,
  });
  const file = { uri: 'file:///licence.jpg', type: 'image/jpeg', name: 'licence.jpg' };
  await client.mutate({ mutation: UploadIdvRequirementDocument, variables: { type: 'ADDRESS', file } });

  const [address, { body, headers }] = sent.mock.lastCall!;
  expect(address).toBe('https://api.test/graphql');
  expect(headers).not.toHaveProperty('content-type');
  const form = body as FormData;
  const read = (part: string): unknown => JSON.parse(form.get(part) as string);
  expect(read('operations')).toMatchObject({ variables: { type: 'ADDRESS', file: null } });
  expect(read('map')).toEqual({ 1: ['variables.file'] });
  expect(form.get('1')).toMatchObject({ name: 'licence.jpg', type: 'image/jpeg', size: 7 });
});
