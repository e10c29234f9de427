import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackTap } from '../../../../core/analytics/contentTracking';
import { INVESTOR_RELATIONS_CALL_URL, SUPPORT_AGENT } from '../../../../core/links';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import type { StoreAction } from '../../../../core/store/types';
import { Icon } from '../../../../design/foundations/icons/Icon';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { ListItemIcon } from '../../../../design/widgets/list/cellParts';
import { openLink } from '../../../../navigation/openLink';
import { openHelpCenter } from '../../../Support/shared/helpCenter';

const HEIGHT = 72;

interface HelpCellProps {
  icon: ReactElement;
  title: string;
  subtitle: string;
  componentId: string;
  open: () => StoreAction;
}

const HelpCell = ({ icon, title, subtitle, componentId, open }: HelpCellProps) => {
  const dispatch = useDispatch();
  const trackTap = useTrackTap({ entryPoint: 'blended_home', componentId });
  const press = () => {
    trackTap();
    void logFailure(dispatch(open()));
  };
  return (
    <PressableOpacityV2 onPress={press} style={styles.cell}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <VelorText.BodyOne>{title}</VelorText.BodyOne>
        <VelorText.Caption color="text.secondary">{subtitle}</VelorText.Caption>
      </View>
      <ListItemIcon />
    </PressableOpacityV2>
  );
};

const AgentPicture = () =>
  SUPPORT_AGENT.light && SUPPORT_AGENT.dark ? (
    <SduiIcon
      icon={{ __typename: 'RemoteLightDarkIcon', lightDarkAsset: { __typename: 'IconUriLightDark', ...SUPPORT_AGENT } }}
      width={24}
      height={24}
    />
  ) : (
    <VelorIcon.Phone width={24} height={24} />
  );

interface ScheduleCallCellProps {
  title?: string;
  subtitle?: string;
}

export const ScheduleCallCell = ({
  title = 'Talk to Investor Relations',
  subtitle = 'Schedule a call to discuss your finances.',
}: ScheduleCallCellProps) => (
  <HelpCell
    icon={<AgentPicture />}
    title={title}
    subtitle={subtitle}
    componentId="contact-ir-footer"
    open={() => openLink(INVESTOR_RELATIONS_CALL_URL)}
  />
);

export const ExploreOurHelpCenter = () => (
  <HelpCell
    icon={<Icon.PoolLifeRing fill={useColor('text.primary')} />}
    title="Browse our Help Center"
    subtitle="Search our articles for answers to most issues."
    componentId="explore-our-help-center-footer"
    open={openHelpCenter}
  />
);

const styles = StyleSheet.create({
  cell: { minHeight: HEIGHT, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, marginRight: 12, alignItems: 'center' },
  texts: { flex: 1 },
});
