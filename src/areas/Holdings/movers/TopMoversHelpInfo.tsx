/*
 * Turns the help text that comes with a list of movers into an info button.
 */
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { RichTextInfo } from '../../../sdui/richText/RichTextInfo';

const TopMoversHelpInfo_Fragment = graphql(`
  fragment TopMoversHelpInfo_Fragment on TopMoversHelpInfo {
    __typename
    richText {
      ...RichText_ContentfulRichTextFragment
    }
  }
`);

type HelpInfo = FragmentType<typeof TopMoversHelpInfo_Fragment>;

/**
 * Returns nothing without rich text, which covers both the time before the movers arrive and a
 * list that has no help. The caller can therefore pass the value unchecked.
 */
export const TopMoversHelpInfo = ({ topMoversHelpInfo }: { topMoversHelpInfo?: HelpInfo | null }) => {
  const richText = getFragmentData(TopMoversHelpInfo_Fragment, topMoversHelpInfo)?.richText;
  if (!richText) return null;
  return (
    <RichTextInfo
      richText={richText}
      label="About these holdings"
      eventName="cockpit__top-movers__info-drawer__open"
      size={20}
      hitSlop={10}
    />
  );
};
