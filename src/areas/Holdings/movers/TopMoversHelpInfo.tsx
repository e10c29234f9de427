import { View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../../core/hooks/useOnLayoutMeasurements';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Button } from '../../../design/widgets/buttons/Button';
import { LazyDrawer } from '../../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { type FragmentType, getFragmentData } from '../../../graphql/generated/typed';
import { TopMoversHelpInfo_Fragment } from '../../../graphql/typed/holdings';
import { RichTextRenderer } from '../../../sdui/richText/RichTextRenderer';

type HelpInfo = FragmentType<typeof TopMoversHelpInfo_Fragment>;

export const TopMoversHelpInfo = ({ topMoversHelpInfo }: { topMoversHelpInfo?: HelpInfo | null }) => {
  const track = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  const richText = getFragmentData(TopMoversHelpInfo_Fragment, topMoversHelpInfo)?.richText;
  if (!richText) return null;

  const open = () => {
    void track('cockpit__top-movers__info-drawer__open');
    toggle();
  };
  return (
    <>
      <VelorIcon.InformationCircle
        width={20}
        height={20}
        hitSlop={10}
        onPress={open}
        accessibilityLabel="About these holdings"
      />
      <LazyDrawer show={isOpen} onDismiss={toggle} label="About these holdings">
        <View onLayout={onLayout}>
          <RichTextRenderer richText={richText} layoutWidth={width} />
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
