/*
 * Renders the body of the open content from the context, as rich text or as Markdown.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { ContentfulRichTextRender } from '../../../../sdui/richText/ContentfulRichTextRender';
import { useUniversalContentContext } from '../contentContext';

export const ArticleBody = () => {
  const body = useUniversalContentContext()?.body;
  if (!body) return null;
  const { richText, markdown } = body;
  // Rich text wins if both are present. If both are null, the spacer alone remains.
  return (
    <>
      {richText ? (
        <ContentfulRichTextRender richText={richText} />
      ) : (
        markdown && <Markdown isMobile>{markdown}</Markdown>
      )}
      <Spacer.V spacing={3} />
    </>
  );
};
