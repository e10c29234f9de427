/*
 * Builds the callbacks that turn parsed markdown into the app's components. `createRules` takes
 * the text components, image width and list spacing, and returns one `MarkdownRules` object that
 * closes over them. Inline kinds such as strong or struck text are looked up in `texts`, while
 * links, images, lists and quotes have their own callbacks. Content arrives already rendered, so a
 * callback that receives it just wraps it.
 */
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  InlineText,
  VelorBold,
  VelorCallout,
  VelorParagraph,
  VelorUnderline,
} from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { Divider } from '../../design/widgets/basics/Divider';
import { VelorLink } from '../../design/widgets/basics/VelorLink';
import { ListItem } from '../../design/widgets/list/ListItem';
import { MarkdownImage } from './MarkdownImage';
import type { MarkdownRules, TextKind } from './MarkdownView';

/**
 * A component rather than a plain callback, because `useColor` is a hook and has to run inside a
 * component.
 */
const Strong = ({ children }: PropsWithChildren) => (
  <InlineText style={{ color: useColor('text.primary') }}>
    <VelorBold>{children}</VelorBold>
  </InlineText>
);

const Quote = ({ children }: PropsWithChildren) => (
  <View style={[styles.quote, { borderColor: useColor('surface.divider') }]}>{children}</View>
);

/**
 * The `Record` type makes a new `TextKind` a compile error until it has an entry here. Defined
 * outside `createRules`, so the component types stay the same when rules are rebuilt and React
 * doesn't remount the text.
 */
const texts: Record<TextKind, ComponentType<PropsWithChildren>> = {
  strong: Strong,
  u: VelorUnderline,
  em: ({ children }) => <InlineText style={styles.italic}>{children}</InlineText>,
  del: ({ children }) => <InlineText style={styles.struck}>{children}</InlineText>,
  code: VelorCallout,
};

type RuleOptions = {
  /** Renders each paragraph. */
  Text: MarkdownRules['Text'];
  /** Renders the text of list items, if different. */
  ItemText?: MarkdownRules['Text'];
  /** Width of images. */
  width: number;
  listItemSpacing?: number;
};

/** Default rendering rules for markdown. */
export const createRules = ({ Text, ItemText = Text, width, listItemSpacing = 0 }: RuleOptions): MarkdownRules => ({
  Text,
  // The first argument is ignored, so a heading gets the same component as a paragraph.
  renderHeading: (_, content) => <Text>{content}</Text>,
  renderText: (kind, content) => {
    const Kind = texts[kind];
    return <Kind>{content}</Kind>;
  },
  renderLink: (href, title, content) => (
    <VelorLink href={href} renderText>
      <VelorUnderline>
        {title}
        {content}
      </VelorUnderline>
    </VelorLink>
  ),
  renderImage: (src, href) => {
    const image = <MarkdownImage src={src} width={width} />;
    return href ? <VelorLink href={href}>{image}</VelorLink> : image;
  },
  renderList: (items) => <VelorParagraph spacing={listItemSpacing}>{items}</VelorParagraph>,
  // `index` counts from 0, so index 0 is labelled 1. `more` goes below the item's row instead of
  // into its title, indented by 20.
  renderListItem: (index, isOrdered, content, more) => (
    <>
      {isOrdered ? (
        <ListItem.Numbered index={index + 1} title={<ItemText>{content}</ItemText>} showIcon={false} />
      ) : (
        <ListItem.Bullet title={<ItemText>{content}</ItemText>} titleColor="emphasisText" noSpacing />
      )}
      {more && <View style={styles.more}>{more}</View>}
    </>
  ),
  renderQuote: (content: ReactNode) => <Quote>{content}</Quote>,
  renderRule: () => <Divider />,
});

const styles = StyleSheet.create({
  italic: { fontStyle: 'italic' },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  quote: { borderLeftWidth: 2, paddingLeft: 12 },
  more: { paddingLeft: 20 },
});
