import { memo } from 'react';
import { Platform, Switch, type SwitchProps } from 'react-native';

import { byDesign } from '../../foundations/byDesign';
import { useColor, useColorSetting_DEPRECATED } from '../../foundations/theme/colors';

/** Props that only the web version of the switch supports. */
const inBrowser = (props: object) => (Platform.OS === 'web' ? props : undefined);

const PaintedSwitch = ({ thumb, on, off, ...props }: SwitchProps & Record<'thumb' | 'on' | 'off', string>) => (
  <Switch
    {...props}
    {...inBrowser({ activeThumbColor: thumb })}
    thumbColor={thumb}
    trackColor={{ true: on, false: off }}
    ios_backgroundColor={props.value ? on : off}
  />
);

export const Toggle = (props: SwitchProps) => (
  <PaintedSwitch
    {...props}
    thumb={useColor('text.onMedia')}
    on={useColor('states.success')}
    off={useColor('surface.divider')}
  />
);

const OlderSwitch = (props: SwitchProps) => (
  <PaintedSwitch
    {...props}
    thumb={useColorSetting_DEPRECATED(props.value ? 'switch.thumb.active' : 'switch.thumb.inactive')}
    on={useColorSetting_DEPRECATED('switch.track.active')}
    off={useColorSetting_DEPRECATED('switch.track.inactive')}
  />
);

export const ThemedSwitch = memo(byDesign(OlderSwitch, Toggle));
