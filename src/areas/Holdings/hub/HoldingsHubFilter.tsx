import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { touches } from '../../../design/foundations/layout/touches';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Button } from '../../../design/widgets/buttons/Button';
import { ButtonShadow } from '../../../design/widgets/buttons/ButtonParts';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { ListItem } from '../../../design/widgets/list/ListItem';
import type { FilterOption } from './hubList';

const titles: Record<FilterOption, string> = { userHoldings: 'Your Holdings', allHoldings: 'All Velor Holdings' };

interface HoldingsHubFilterProps {
  selectedFilterOption: FilterOption;
  setSelectedFilterOption: (option: FilterOption) => void;
  groupByStrategy: boolean;
  setGroupByStrategy: (isGrouped: boolean) => void;
}

/** Floating button that opens the filters of the list. */
export const HoldingsHubFilter = ({
  selectedFilterOption,
  setSelectedFilterOption,
  groupByStrategy,
  setGroupByStrategy,
}: HoldingsHubFilterProps) => {
  const { isOpen, toggle } = Drawer.useToggle();
  const colors = { backgroundColor: useColor('surface.Z0'), borderColor: useColor('surface.divider') };
  const title = titles[selectedFilterOption];
  return (
    <>
      <View style={[styles.floating, touches.content]}>
        <ButtonShadow style={styles.shadow}>
          <Button variant="secondary" accessibilityLabel={`${title}, filter`} onPress={toggle} style={colors}>
            <VelorText.Button color="text.primary">{title}</VelorText.Button>
            <Divider.H horizontalSpacing={2} height={24} />
            <VelorIcon.Filter width={24} height={24} colorSetting="text.primary" />
          </Button>
        </ButtonShadow>
      </View>
      <Drawer.Short show={isOpen} onDismiss={toggle} label="Explore Holdings">
        <VelorText.Heading3>Explore Holdings</VelorText.Heading3>
        <Spacer.V spacing={6} />
        <VelorText.SubtitleTwo color="text.secondary">View options</VelorText.SubtitleTwo>
        <Spacer.V spacing={4} />
        <ListItem.Switch title="Group By Strategy" value={groupByStrategy} onChange={setGroupByStrategy} />
        <Spacer.V spacing={3} />
        <Divider />
        <ListItem.Switch
          title="Show All Velor Holdings"
          value={selectedFilterOption === 'allHoldings'}
          onChange={(isOn) => setSelectedFilterOption(isOn ? 'allHoldings' : 'userHoldings')}
        />
        <Spacer.V spacing={3} />
        <Divider />
        <Spacer.V spacing={6} />
        <VDLButton variant="secondary" text="Close" onPress={toggle} />
        <Spacer.V spacing={5} />
      </Drawer.Short>
    </>
  );
};

const styles = StyleSheet.create({
  floating: { position: 'absolute', bottom: 45, left: 0, right: 0, alignItems: 'center' },
  shadow: { boxShadow: '0 8px 24px rgba(0, 0, 0, 0.16)' },
});
