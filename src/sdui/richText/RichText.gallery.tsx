/*
 * Gallery examples for rich text, built from a hand-written document. Small builder functions
 * produce the JSON shape that `drawNode` walks, and `richText` joins the result with the image
 * links. The same document is shown directly and inside a drawer.
 */
import { VelorText } from '../../design/foundations/text/Text';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { ContentfulRichTextRender } from './ContentfulRichTextRender';
import { RichTextDrawer } from './RichTextDrawer';

const node = (nodeType: string, content: object[] = [], data: object = {}) => ({ nodeType, data, content });
const text = (value: string, ...marks: string[]) => ({
  nodeType: 'text',
  value,
  marks: marks.map((type) => ({ type })),
  data: {},
});
const paragraph = (...content: object[]) => node('paragraph', content);
const item = (...content: object[]) => node('list-item', content);
/**
 * The id sits at `target.sys.id`, where the embedded asset rule looks for it, and must match an
 * `id` in `links` for the image to appear.
 */
const asset = (id: string) => node('embedded-asset-block', [], { target: { sys: { id } } });

/**
 * At a text width of 350 the first image is scaled to 350 by 175, while the second keeps its 64 by
 * 64.
 */
const links = {
  assets: [
    { id: 'harbor', value: { width: 800, height: 400, url: '/pictures/photo/harbor.png' } },
    { id: 'badge', value: { width: 64, height: 64, url: '/pictures/badge/stocks.svg' } },
  ],
};

/**
 * `blockquote` has no rule and is drawn as a bare view around its paragraph, and `nowhere` matches
 * no asset, so it draws nothing. The nested ordered list starts at 1 again.
 */
const richText = {
  links,
  json: node('document', [
    node('heading-1', [text('How we choose')]),
    paragraph(
      text('Our team reads '),
      text('every', 'italic'),
      text(' report, '),
      text('every quarter', 'bold'),
      text(', and '),
      text('writes down', 'underline'),
      text(' why it buys. '),
      node('hyperlink', [text('See the latest trades')], { uri: 'https://example.com/trades' }),
      text('.'),
    ),
    asset('harbor'),
    node('unordered-list', [
      item(paragraph(text('Companies that grow faster than the market they sell to, over at least three years'))),
      item(paragraph(text('Little debt')), node('ordered-list', [item(paragraph(text('None is best')))])),
    ]),
    node('ordered-list', [item(paragraph(text('Read'))), item(paragraph(text('Compare')))]),
    node('hr'),
    node('blockquote', [paragraph(text('Time in the market beats timing the market.'))]),
    asset('badge'),
    asset('nowhere'),
  ]),
};

const InDrawer = () => {
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <>
      <VelorText.Button onPress={toggle}>Open a text</VelorText.Button>
      <RichTextDrawer show={isOpen} onDismiss={toggle} richText={richText} />
    </>
  );
};

export const examples = {
  Everything: () => <ContentfulRichTextRender richText={richText} />,
  InDrawer,
};
