import { stripUrlQueries } from './stripUrlQueries';

test('breadcrumbs contain no URL queries, wherever the address appears', () => {
  const note = {
    message: 'GET https://api.example/user?email=a@b.co failed, see https://help.example/x#y.',
    data: { url: 'https://api.example/user?email=a@b.co', 'http.query': '?email=a@b.co', status_code: 200 },
    spans: [{ description: 'GET https://api.example/a?token=1' }],
  };
  expect(stripUrlQueries(note)).toEqual({
    message: 'GET https://api.example/user failed, see https://help.example/x',
    data: { url: 'https://api.example/user', status_code: 200 },
    spans: [{ description: 'GET https://api.example/a' }],
  });
});
