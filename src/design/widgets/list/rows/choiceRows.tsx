import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { SHOW_DEBUG_BORDERS } from '../../../../core/config/config';
import { Icon } from '../../../foundations/icons/Icon';
import { VelorIcon } from '../../../foundations/icons/VelorIcon';
import { Row } from '../../../foundations/layout/Layout';
import { VelorPressable } from '../../../foundations/layout/Pressable';
import { Spacer } from '../../../foundations/layout/Spacer';
import { VelorText } from '../../../foundations/text/Text';
import { ThemedSwitch } from '../../buttons/Toggle';
import { ListContent, ListItemBase, ListRow } from '../Cell';
import { ListItemIcon } from '../cellParts';
import { ListText, type ListTextProps, Title } from '../ListText';
import type { PressState } from './textRows';

type SwitchProps = Pick<ListTextProps, 'subtitle' | 'subtitleInfo' | 'icon'> & {
  title?: string;
  value?: boolean;
  onChange?: (value: boolean) => void;
  showSwitch?: boolean;
  disabled?: boolean;
};

export const SwitchRow = ({ value = false, onChange, showSwitch = true, disabled = false, ...texts }: SwitchProps) => (
  <ListRow minHeight={48} rowStyle={{ opacity: disabled ? 0.7 : 1 }}>
    <ListText {...texts} />
    <Spacer.H spacing={4} />
    {showSwitch && (
      <ThemedSwitch
        accessibilityLabel={texts.title}
        value={value}
        disabled={disabled}
        onValueChange={disabled ? undefined : () => onChange?.(!value)}
      />
    )}
  </ListRow>
);

type SelectableProps = { title?: ReactNode; selected?: boolean };

const PressableSelectable = VelorPressable(({ title, selected = false }: SelectableProps) => (
  <ListItemBase paddingVertical={0}>
    <Row.SpaceBetween flex={1}>
      {selected ? (
        <VelorText.SubtitleOne color="states.selected">{title}</VelorText.SubtitleOne>
      ) : (
        <VelorText.BodyOne>{title}</VelorText.BodyOne>
      )}
      <VelorIcon.Radio selected={selected} />
    </Row.SpaceBetween>
  </ListItemBase>
));

/** One option of a single choice. */
export const SelectableRow = (props: ComponentProps<typeof PressableSelectable>) => (
  <PressableSelectable role="radio" aria-checked={Boolean(props.selected)} {...props} />
);

export const TriggerRow = ({ title, active, isPressable }: PressState & { title?: string; active?: boolean }) => (
  <ListItemBase paddingVertical={0} minHeight={0} style={SHOW_DEBUG_BORDERS && styles.debugRow}>
    <ListContent style={SHOW_DEBUG_BORDERS && styles.debugContent}>
      <Row>
        {active && <Icon.TriggerActive />}
        <Spacer.H spacing={4} />
        <Title text={title} />
      </Row>
      {isPressable && <ListItemIcon />}
    </ListContent>
  </ListItemBase>
);

const styles = StyleSheet.create({
  debugRow: { borderWidth: 1, borderColor: 'green' },
  debugContent: { borderWidth: 1, borderColor: 'blue' },
});
