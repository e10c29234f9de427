import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackTap } from '../../../core/analytics/contentTracking';
import { Defined } from '../../../core/filters';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useBlendedHomeCapitalOverviewContext } from './displayPreference';
import type { Periods } from './shownChange';

const units = [
  ['DOLLAR', 'Dollars ($)'],
  ['PERCENT', 'Percentages (%)'],
] as const;

const Choice = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View role="radiogroup" aria-label={title}>
    <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
    <List useDivider={false}>{children}</List>
  </View>
);

const Choices = ({ periods }: { periods: Periods }) => {
  const { periodKey, unit, setPeriodKey, setUnit } = useBlendedHomeCapitalOverviewContext();
  return (
    <>
      <Choice title="Set Time Frame">
        {periods?.filter(Defined).map((period) => (
          <ListItem.Selectable
            key={period.periodKey}
            title={period.label ?? ''}
            selected={period.periodKey === periodKey}
            onPress={() => period.periodKey && setPeriodKey(period.periodKey)}
          />
        ))}
      </Choice>
      <Divider verticalSpacing={4} />
      <Choice title="Set Performance Units">
        {units.map(([key, title]) => (
          <ListItem.Selectable key={key} title={title} selected={unit === key} onPress={() => setUnit(key)} />
        ))}
      </Choice>
    </>
  );
};

/** Opens the drawer in which period and unit are chosen for the whole app. */
export const SetPerformanceSettingsButton = ({ periods }: { periods: Periods }) => {
  const { isOpen, toggle } = Drawer.useToggle();
  const borderColor = useColor('surface.divider');
  const trackTap = useTrackTap({ entryPoint: 'blended_home', componentId: 'blended_home_performance_settings' });
  const open = () => {
    toggle();
    trackTap();
  };
  return (
    <>
      <PressableOpacityV2
        accessibilityLabel="Performance settings"
        onPress={open}
        style={[styles.capsule, { borderColor }]}
      >
        <VelorIcon.Filter width={24} height={24} colorSetting="text.tertiary" />
      </PressableOpacityV2>
      <Drawer show={isOpen} onDismiss={toggle} label="Performance settings">
        <Choices periods={periods} />
        <Spacer.V spacing={4} />
        <Buttons.Alternate text="Close" onPress={toggle} />
      </Drawer>
    </>
  );
};

const styles = StyleSheet.create({
  capsule: {
    width: 50,
    height: 30,
    borderRadius: 24,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
