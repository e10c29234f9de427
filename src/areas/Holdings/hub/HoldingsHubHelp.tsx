import { View } from 'react-native';

import { useOnLayoutMeasurements } from '../../../core/hooks/useOnLayoutMeasurements';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { aboveDrawerFooter, DrawerFooter } from '../../../design/widgets/drawer/DrawerFooter';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { RichTextRenderer } from '../../../sdui/richText/RichTextRenderer';

const HoldingsHub_HelpInfoFragment = graphql(`
  fragment HoldingsHub_HelpInfoFragment on HoldingsHubHelpInfo {
    richText {
      ...RichText_ContentfulRichTextFragment
    }
    __typename
  }
`);

/** Bold text is a heading here. */
const overrides = { Bold: VelorText.SubtitleOne };

export const HoldingsHubHelp = ({ helpInfo }: { helpInfo: FragmentType<typeof HoldingsHub_HelpInfoFragment> }) => {
  const { richText } = getFragmentData(HoldingsHub_HelpInfoFragment, helpInfo);
  const { isOpen, toggle } = Drawer.useToggle();
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  const footer = (
    <DrawerFooter>
      <Divider />
      <Spacer.V spacing={2} />
      <VDLButton variant="secondary" text="Close" onPress={toggle} />
    </DrawerFooter>
  );
  return (
    <>
      <VelorText.Button role="button" onPress={toggle} hitSlop={12}>
        Help
      </VelorText.Button>
      <Drawer
        show={isOpen}
        onDismiss={toggle}
        label="Help"
        footer={footer}
        contentContainerStyleOverride={aboveDrawerFooter}
      >
        <View onLayout={onLayout}>
          {richText && <RichTextRenderer richText={richText} layoutWidth={width} overrides={overrides} />}
          <Spacer.V spacing={3} />
        </View>
      </Drawer>
    </>
  );
};
