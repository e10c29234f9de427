/*
 * Maps the marks and nodes of a Contentful rich text to the app's components. `contentfulToViews`
 * returns tables of functions that the drawing code looks up by type name, passing children that
 * are already drawn and, for nodes, the raw `data`. That data is untyped JSON, so `hyperlink` and
 * `targetId` check its shape before using it. Image links, layout width and overrides are captured
 * when the tables are made, so a change in them needs a new call.
 */
import { BLOCKS, INLINES, MARKS } from '@contentful/rich-text-types';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';

import { Row } from '../../design/foundations/layout/Layout';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { InlineText, VelorBold, VelorCallout, VelorText, VelorUnderline } from '../../design/foundations/text/Text';
import { Divider } from '../../design/widgets/basics/Divider';
import { VelorLink } from '../../design/widgets/basics/VelorLink';
import { isJsonObject } from '../../utils/json';
import { HeaderBlock, ListBlock, PARAGRAPH_SPACING } from './blocks';
import { EmbeddedAsset } from './EmbeddedAsset';
import type { RichTextLinks } from './types';

/**
 * An entry left out falls back to `CalloutBold` or `Secondary`.
 */
export type RichTextOverrides = {
  Bold?: ComponentType<PropsWithChildren>;
  /** Renders the content of each paragraph. */
  ParagraphText?: ComponentType<PropsWithChildren>;
};

/**
 * Keyed by the type names in the document. A name without an entry is no error: `drawNode` then
 * shows the node's children, and `drawText` leaves the text as it is.
 */
export type RichTextRules = {
  marks: Record<string, (content: ReactNode) => ReactNode>;
  nodes: Record<string, (content: ReactNode, data: unknown) => ReactNode>;
  text: (text: string) => ReactNode;
};

const Secondary = ({ children }: PropsWithChildren) => (
  <VelorText.BodyOne color="text.secondary">{children}</VelorText.BodyOne>
);

const CalloutBold = ({ children }: PropsWithChildren) => <VelorBold useCalloutColor>{children}</VelorBold>;

/**
 * Shared by the six heading levels, so the level makes no visible difference.
 */
const heading = (content: ReactNode) => (
  <HeaderBlock>
    <VelorText.Heading3>{content}</VelorText.Heading3>
  </HeaderBlock>
);

const hyperlink = (content: ReactNode, data: unknown) => {
  const uri = isJsonObject(data) ? data.uri : undefined;
  // Without a usable address the words of the link are still shown, as plain content.
  if (typeof uri !== 'string') return content;
  return (
    <VelorLink href={uri} renderText>
      <VelorUnderline>{content}</VelorUnderline>
    </VelorLink>
  );
};

/**
 * Reads `data.target.sys.id` step by step. A missing or non-object step gives undefined instead of
 * throwing.
 */
const targetId = (data: unknown) => {
  const target = isJsonObject(data) ? data.target : undefined;
  const sys = isJsonObject(target) ? target.sys : undefined;
  return isJsonObject(sys) ? sys.id : undefined;
};

/** Rendering rules for all marks and nodes of a rich text document. */
export const contentfulToViews = (
  links: RichTextLinks,
  layoutWidth: number,
  { Bold = CalloutBold, ParagraphText = Secondary }: RichTextOverrides = {},
): RichTextRules => ({
  marks: {
    // Underlined text gets the callout style; `VelorUnderline` is used for links here.
    [MARKS.UNDERLINE]: (content) => <VelorCallout>{content}</VelorCallout>,
    [MARKS.BOLD]: (content) => <Bold>{content}</Bold>,
    [MARKS.ITALIC]: (content) => <InlineText style={{ fontStyle: 'italic' }}>{content}</InlineText>,
  },
  nodes: {
    [INLINES.HYPERLINK]: hyperlink,
    [BLOCKS.PARAGRAPH]: (content) => (
      <>
        <Spacer.V spacing={PARAGRAPH_SPACING} />
        <Row style={{ flexWrap: 'wrap' }}>
          <ParagraphText>{content}</ParagraphText>
        </Row>
        <Spacer.V spacing={PARAGRAPH_SPACING} />
      </>
    ),
    [BLOCKS.EMBEDDED_ASSET]: (_, data) => <EmbeddedAsset id={targetId(data)} links={links} layoutWidth={layoutWidth} />,
    [BLOCKS.HEADING_1]: heading,
    [BLOCKS.HEADING_2]: heading,
    [BLOCKS.HEADING_3]: heading,
    [BLOCKS.HEADING_4]: heading,
    [BLOCKS.HEADING_5]: heading,
    [BLOCKS.HEADING_6]: heading,
    [BLOCKS.UL_LIST]: (items) => <ListBlock>{items}</ListBlock>,
    [BLOCKS.OL_LIST]: (items) => <ListBlock numbered>{items}</ListBlock>,
    // `ListBlock` already draws the row and the marker, so an item adds nothing.
    [BLOCKS.LIST_ITEM]: (content) => content,
    [BLOCKS.HR]: () => (
      <>
        <Divider verticalSpacing={2} />
        <Spacer.V spacing={4} />
      </>
    ),
  },
  text: (text) => <InlineText>{text}</InlineText>,
});
