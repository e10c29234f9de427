/*
 * Connects GraphQL data to the rich text renderer. The fragment asks for the document and its
 * image links, and `getFragmentData` turns the typed reference into the plain object that
 * `ContentfulRichTextRender` takes.
 */
import { type FragmentType, getFragmentData, graphql } from '../../graphql/generated/typed';
import { ContentfulRichTextRender, type RichTextProps } from './ContentfulRichTextRender';

/**
 * The selected fields have to cover what the drawing code reads: without `width` and `height`, for
 * example, images would get a fixed size.
 */
export const RichText_ContentfulRichTextFragment = graphql(`
  fragment RichText_ContentfulRichTextFragment on ContentfulRichText {
    json
    links {
      assets {
        id
        value {
          height
          width
          url
        }
      }
    }
  }
`);

type RichTextRendererProps = Omit<RichTextProps, 'richText'> & {
  richText: FragmentType<typeof RichText_ContentfulRichTextFragment>;
};

/** `ContentfulRichTextRender` for typed fragment data. */
export const RichTextRenderer = ({ richText, ...props }: RichTextRendererProps) => (
  <ContentfulRichTextRender {...props} richText={getFragmentData(RichText_ContentfulRichTextFragment, richText)} />
);
