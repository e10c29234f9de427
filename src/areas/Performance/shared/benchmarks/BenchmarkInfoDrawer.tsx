/*
 * Turns the help text of the benchmark comparison into an info button, or into nothing when there
 * is no help text.
 */
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { RichTextInfo } from '../../../../sdui/richText/RichTextInfo';

export const BenchmarkInfoDrawer_HelpInfo = graphql(`
  fragment BenchmarkInfoDrawer_HelpInfo on StrategyBenchmarkHelpInfo {
    richText {
      ...RichText_ContentfulRichTextFragment
    }
  }
`);

/**
 * Masked type: a parent can hold and pass on the value, but its rich text is readable only through
 * getFragmentData with this fragment.
 */
export type HelpInfo = FragmentType<typeof BenchmarkInfoDrawer_HelpInfo>;

/** Explains the benchmarks of the strategies. */
export const BenchmarkInfoDrawer = ({ helpInfo }: { helpInfo?: HelpInfo | null }) => {
  const info = getFragmentData(BenchmarkInfoDrawer_HelpInfo, helpInfo);
  if (!info) return null;
  return (
    <RichTextInfo
      richText={info.richText}
      label="About this comparison"
      eventName="cockpit__benchmark-comparison__info-drawer__open"
      size={18}
      hitSlop={13}
    />
  );
};
