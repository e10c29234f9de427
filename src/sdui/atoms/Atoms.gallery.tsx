/*
 * Builds example pages of atoms from hand-written service data, grouped by kind. Small helpers
 * make the data, and draw turns a list of atoms into a component that renders them inside
 * SduiSurroundings. The data goes through ServerAtomRenderer, so the examples take the same path
 * as real content.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { SduiSurroundings } from '../testing/SduiSurroundings';
import { ServerAtomRenderer } from './ServerAtomRenderer';
import type { Atoms } from './types';

/**
 * Shared by the examples that can be pressed: the icon row, the button and the content cards.
 */
const action = {
  __typename: 'OpenRichTextDrawerUiAction',
  richText: {
    json: {
      nodeType: 'document',
      content: [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: 'An answer.' }] }],
    },
  },
};
/**
 * Wraps an address in the nested shape that image assets have in the service's answers.
 */
const picture = (uri: string) => ({ assetUri: { __typename: 'ImageAssetUriDefault', default: uri } });
const harbor = picture('/pictures/photo/harbor.png');
const hills = picture('/pictures/photo/hills.png');
const badge = picture('/pictures/badge/stocks.svg');
/**
 * The props are spread last, so they can add to or replace what stands before them.
 */
const text = (value: string, props: object = {}) => ({ __typename: 'AtomText', text: value, ...props });
/**
 * Defaults to the harbor at twice its height in width. The badge examples override both the
 * picture and the ratio.
 */
const image = (props: object) => ({ __typename: 'AtomImage', image: harbor, aspectRatio: 2, ...props });
const tile = (title: string, backgroundImage: object) => ({
  __typename: 'AtomTile',
  backgroundImage,
  atoms: [text(title, { variant: 'H3' })],
});

/**
 * Returns a component and does not render at once. Atoms are rendered one by one to get a gap
 * after each, and the cast lets loosely typed and even malformed data through.
 */
const draw = (atoms: object[]) => () => (
  <SduiSurroundings>
    {atoms.map((atom, place) => (
      <View key={place}>
        <ServerAtomRenderer atoms={[atom] as Atoms} />
        <Spacer.V spacing={3} />
      </View>
    ))}
  </SduiSurroundings>
);

/**
 * One atom has an unknown type name, the other a string where a list belongs. That string has no
 * filter method, so the slideshow throws once it has a width. The texts around them show whether
 * the neighbours survive.
 */
const MalformedAtoms = draw([
  text('Above'),
  { __typename: 'AtomOfTomorrow' },
  { __typename: 'AtomCarousel__Slideshow', carouselItems: 'none' },
  text('Below'),
]);

/** Only on demand, since each drawing is reported. */
const Malformed = () => {
  // Starts hidden, and nothing sets it back, so the malformed atoms stay until the example is
  // mounted anew.
  const [isShown, setIsShown] = useState(false);
  return isShown ? (
    <MalformedAtoms />
  ) : (
    <VelorText.Button onPress={() => setIsShown(true)}>Draw malformed atoms</VelorText.Button>
  );
};

/**
 * The keys name the examples and the values are components. Malformed is listed directly because
 * it needs its own state, while the others come from draw.
 */
export const examples = {
  Texts: draw([
    ...['H1', 'H2', 'H3', 'SUBTITLE1', 'SUBTITLE2', 'BODY1', 'BODY2', 'CAPTION', 'EYEBROW'].map((variant) =>
      text(variant, { variant }),
    ),
    text('Careful, in the middle', { color: 'WARNING', isCentered: true }),
  ]),
  Basics: draw([
    image({}),
    image({ image: badge, aspectRatio: 1, maxWidth: 64 }),
    { __typename: 'AtomBreakline', sizePx: 8 },
    {
      __typename: 'AtomRow_PressableIconRow',
      icon: image({ image: badge, aspectRatio: 1, maxWidth: 40 }),
      atomText: text('How stocks are chosen, and when they are sold again', { variant: 'SUBTITLE2' }),
      action,
    },
    { __typename: 'AtomCTA', labeledAction: { text: 'Read the answer', action } },
  ]),
  Rows: draw([
    { __typename: 'AtomRow', atoms: [text('Left'), text('Right')] },
    { __typename: 'AtomRow', justifyContent: 'CENTER', atoms: [text('In the middle')] },
    { __typename: 'AtomRow_TileRow', leftTile: tile('Harbor', harbor), rightTile: tile('Hills', hills) },
    tile('One tile', hills),
  ]),
  Carousels: draw([
    {
      __typename: 'AtomCarousel__ContentCards',
      carouselItems: ['What happened in May', 'Why we sold', 'What comes next', 'More'].map((title) => ({
        text: title,
        backgroundImage: harbor,
        action,
      })),
    },
    { __typename: 'AtomCarousel__Slideshow', carouselItems: [image({}), image({ image: hills })] },
    {
      __typename: 'AtomCarousel__CaptionedImageSlideshow',
      sections: ['First', 'Second'].map((title) => ({
        image: hills,
        title: text(title, { variant: 'SUBTITLE1' }),
        subtitle: text('What there is to say about it, in a line or two.', { variant: 'BODY2' }),
      })),
    },
  ]),
  Expandables: draw([
    {
      __typename: 'AtomSection__Expandable',
      preExpandedNodes: [text('What everybody sees')],
      postExpandedNodes: [text('and what is there for those who ask')],
    },
    {
      __typename: 'AtomSection__ExpandableIconRows',
      sections: [
        { icon: badge, text: 'Growth', atoms: [text('Companies that grow')] },
        { icon: badge, text: 'Income', atoms: [text('Companies that pay')] },
      ],
    },
  ]),
  Malformed,
};
