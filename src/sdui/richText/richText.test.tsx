/*
 * Tests the way of a rich text from JSON to the screen. The helpers accept `unknown` contents, so
 * that malformed documents can be written too. The cases cover list numbering, links, unknown and
 * broken nodes, image sizes and a drawer without a document.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { openLink } from '../../design/ports';
import { ContentImage } from '../../design/server/ContentImage';
import { render } from '../../design/testing/render';
import { ContentfulRichTextRender } from './ContentfulRichTextRender';
import { RichTextDrawer } from './RichTextDrawer';

// Draws nothing but records its props, from which the image test reads the sizes.
jest.mock('../../design/server/ContentImage', () => ({ ContentImage: jest.fn(() => null) }));

const text = (value: unknown, type?: string) => ({ nodeType: 'text', value, marks: type ? [{ type }] : [] });
const node = (nodeType: string, content?: unknown, data?: unknown) => ({ nodeType, content, data });
const paragraph = (value: string) => node('paragraph', [text(value)]);
const draw = (...content: unknown[]) =>
  render(<ContentfulRichTextRender richText={{ json: node('document', content) }} />);

test('each list numbers its own items, and links are opened by the app', async () => {
  const inner = node('ordered-list', [node('list-item', [paragraph('Deep')])]);
  const items = [node('list-item', [paragraph('One'), inner]), node('list-item', [paragraph('Two')])];
  await draw(node('ordered-list', items), node('paragraph', [node('hyperlink', [text('Terms')], { uri: 'a:b' })]));
  // In tree order: the first outer item, the nested list's item, the second outer item. A counter
  // shared between the lists would give 1, 2, 3.
  expect(screen.getAllByText(/^\d\.$/).map(({ props }) => props.children)).toEqual(['1.', '1.', '2.']);

  const open = jest.fn(() => ({ type: 'open' }));
  openLink.fill(open);
  await userEvent.press(screen.getByText('Terms'));
  expect(open.mock.calls).toEqual([['a:b']]);
});

test('unknown nodes show their text, malformed ones are left out', async () => {
  // `constructor` is a name that ordinary objects inherit, so a plain lookup in the rules would
  // find a function for it. The other broken parts include a null child, text that isn't a string,
  // link data of null and content that isn't an array.
  await draw(
    node('blockquote', [paragraph('Quoted')]),
    node('table', [node('table-row', [node('table-cell', [paragraph('Cell')])])]),
    node('paragraph', [text('Marked', 'constructor'), null, text({}), node('hyperlink', [text('Linked')], null)]),
    node('paragraph', 'nothing'),
    node('constructor'),
    'text',
  );
  for (const shown of ['Quoted', 'Cell', 'Marked', 'Linked']) expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('images keep their size, or are as wide as the text', async () => {
  const url = '/a.png';
  const sizes = { small: { width: 200, height: 90 }, wide: { width: 700, height: 400 }, unknown: {} };
  const assets = Object.entries(sizes).map(([id, size]) => ({ id, value: { url, ...size } }));
  const pictures = [...Object.keys(sizes), 'missing'].map((id) =>
    node('embedded-asset-block', [], { target: { sys: { id } } }),
  );
  const json = node('document', [...pictures, node('embedded-asset-block')]);
  await render(<ContentfulRichTextRender richText={{ json, links: { assets } }} layoutWidth={350} />);
  // The wide image gets 400 / 700 * 350 = 200 as its height, and the one without a size gets 100
  // by 100. Exactly three calls also show that `missing` and the block without data draw no image.
  expect(jest.mocked(ContentImage).mock.calls.map(([{ style }]) => style)).toEqual([
    { width: 200, height: 90 },
    { width: 350, height: 200 },
    { width: 100, height: 100 },
  ]);
});

test('a drawer without a document shows a message and can be closed', async () => {
  const dismiss = jest.fn();
  // An object without `json` counts as no document.
  await render(<RichTextDrawer show onDismiss={dismiss} richText={{}} />);
  expect(screen.getByText('Error fetching content.')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Close'));
  expect(dismiss).toHaveBeenCalled();
});
