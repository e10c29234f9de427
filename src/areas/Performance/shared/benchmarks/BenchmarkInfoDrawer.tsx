import { View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Button } from '../../../../design/widgets/buttons/Button';
import { LazyDrawer } from '../../../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { RichTextRenderer } from '../../../../sdui/richText/RichTextRenderer';

export const BenchmarkInfoDrawer_HelpInfo = graphql(`
  fragment BenchmarkInfoDrawer_HelpInfo on StrategyBenchmarkHelpInfo {
    richText {
      ...RichText_ContentfulRichTextFragment
    }
  }
`);

export type HelpInfo = FragmentType<typeof BenchmarkInfoDrawer_HelpInfo>;

/** Tells what the strategies are compared with. */
export const BenchmarkInfoDrawer = ({ helpInfo }: { helpInfo?: HelpInfo | null }) => {
  const track = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  const info = getFragmentData(BenchmarkInfoDrawer_HelpInfo, helpInfo);
  if (!info) return null;

  const open = () => {
    void track('cockpit__benchmark-comparison__info-drawer__open');
    toggle();
  };
  return (
    <>
      <VelorIcon.InformationCircle
        width={18}
        height={18}
        hitSlop={13}
        onPress={open}
        accessibilityLabel="About this comparison"
      />
      <LazyDrawer show={isOpen} onDismiss={toggle} label="About this comparison">
        <View onLayout={onLayout}>
          {info.richText && <RichTextRenderer richText={info.richText} layoutWidth={width} />}
          <Spacer.V spacing={8} />
          <Button variant="secondary" onPress={toggle}>
            Close
          </Button>
          <Spacer.V spacing={4} />
        </View>
      </LazyDrawer>
    </>
  );
};
