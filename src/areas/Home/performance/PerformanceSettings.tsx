import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { Defined } from '../../../utils/filters';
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

type PerformanceSettingsProps = { show: boolean; onDismiss: () => void; periods: Periods };

/** Drawer to choose the period and unit for the whole app. */
export const PerformanceSettings = ({ show, onDismiss, periods }: PerformanceSettingsProps) => (
  <Drawer show={show} onDismiss={onDismiss} label="Performance settings">
    <Choices periods={periods} />
    <Spacer.V spacing={4} />
    <Buttons.Alternate text="Close" onPress={onDismiss} />
  </Drawer>
);
