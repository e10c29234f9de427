import { type FragmentType, getFragmentData } from '../../../graphql/generated/typed';
import { TopMoversHelpInfo_Fragment } from '../../../graphql/typed/holdings';
import { RichTextInfo } from '../../../sdui/richText/RichTextInfo';

type HelpInfo = FragmentType<typeof TopMoversHelpInfo_Fragment>;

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
