import { truncateFilename } from './truncateFilename';

test.each([
  ['IMG_20230101_1234567.jpeg', 'IMG_20230101...4567.jpeg'],
  ['abcdefghijklmnopqrst.png', 'abcdefghijklmnopqrst.png'],
  ['abcdefghijklmnopqrstu.png', 'abcdefghijklm...rstu.png'],
  ['electricity.bill.of.december.pdf', 'electricity.b...mber.pdf'],
  ['a name without any extension', 'a name without an...sion'],
  ['page.an extension that is none', 'page.an extension...none'],
  ['.a-hidden-file-with-a-long-name', '.a-hidden-file-wi...name'],
])('%s', (name, shown) => {
  expect(truncateFilename(name)).toBe(shown);
  expect(shown.length).toBeLessThanOrEqual(24);
});

test('any limit works, however small', () => {
  for (const name of ['a-long-name.jpeg', 'a long name']) expect(truncateFilename(name, 5)).toHaveLength(5);
});
