/*
 * Builds one sample of rich text as a tree of nodes, next to the assets it links to. The tree
 * holds only the id of its picture, so the embedded block's target and the entry in `links.assets`
 * must carry the same id, or the picture can't be found.
 */
import { pictureOf } from '../ui.ts';

const node = (nodeType: string, content: object[] = [], data: object = {}) => ({ nodeType, data, content });
/**
 * Marks are given as plain names and become objects: 'bold' turns into `{ type: 'bold' }`. Without
 * any, the list is empty but still there.
 */
const text = (value: string, ...marks: string[]) => ({
  nodeType: 'text',
  data: {},
  value,
  marks: marks.map((type) => ({ type })),
});
const paragraph = (...content: object[]) => node('paragraph', content);
/**
 * The text of a list item sits in a paragraph of its own, not directly in the item.
 */
const item = (value: string) => node('list-item', [paragraph(text(value))]);

/** Rich text with every feature of the content service's editor. */
export const everyKindOfText = {
  json: node('document', [
    node('heading-1', [text('What stays in the family')]),
    paragraph(
      text('Some companies are '),
      text('never', 'italic'),
      text(' for sale. They plan for '),
      text('grandchildren', 'bold'),
      text(', not for quarters, and '),
      text('write that down', 'underline'),
      text('. '),
      node('hyperlink', [text('Read how we found them')], { uri: 'https://velor.example/stories/families' }),
      text('.'),
    ),
    node('embedded-asset-block', [], { target: { sys: { id: 'harbour' } } }),
    node('heading-2', [text('What they share')]),
    node('unordered-list', [
      item('Little debt, even where it would be cheap'),
      item('Suppliers who have delivered for longer than most managers have worked there'),
    ]),
    node('heading-3', [text('How we go about it')]),
    node('ordered-list', [item('Write a letter'), item('Visit, and listen'), item('Wait')]),
    node('blockquote', [paragraph(text('We would rather be asked back than be asked why.'))]),
    node('hr'),
    paragraph(text('It takes years. So do the results.')),
  ]),
  links: {
    assets: [{ id: 'harbour', value: { width: 1080, height: 810, url: pictureOf.photo('harbour') } }],
  },
};
