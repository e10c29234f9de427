import { StyleSheet } from 'react-native';

import { accountAdmin } from '../../../core/accounts/accountAdmin';
import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { NavHeader } from '../../../design/widgets/page/NavHeader';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { VelorQuestion } from '../../../design/widgets/simple-page/QuestionPage';
import { useUserSettingsQuery } from '../../../graphql/generated/operations';
import { makeFragmentData } from '../../../graphql/generated/typed';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { showAlert } from '../../../platform/alert';
import { os } from '../../../platform/os';
import { PushToggle, PushToggleRow_NotificationToggle } from '../shared/notifications/PushToggle';
import { pushPermission } from '../shared/pushPermission';
import { mapGroups, type Topic } from './topics';
import { useDeviceNotificationSettings } from './useDeviceNotificationSettings';

const Header = ({ title }: { title: string }) => {
  const goBack = useGoBack();
  return (
    <TemplateElements.Header appBarType="none" style={styles.header}>
      <NavHeader
        HeaderLeft={
          <PressableOpacityV2 onPress={goBack} hitSlop={10} accessibilityRole="button" accessibilityLabel="Back">
            <VelorIcon.ChevronLeft />
          </PressableOpacityV2>
        }
        HeaderTitle={<VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>}
      />
    </TemplateElements.Header>
  );
};

const settingsPath = os === 'ios' ? 'Settings > Notifications > Velor' : 'Settings > Apps > Velor';

/** Fallback if the topics can't be loaded: only asks for the system's permission. */
const PermissionQuestion = () => {
  const track = useTrackEvent();
  const answer = (isWanted: boolean) => {
    void track(isWanted ? 'push-notifications-enabled' : 'push-notifications-disabled');
    if (isWanted) void pushPermission.enable();
    else {
      showAlert(
        'Disable Notifications',
        `You can disable push notifications from Velor by changing your notification settings at ${settingsPath}`,
      );
    }
  };
  return (
    <VelorQuestion.Text
      question="Push Notification Settings"
      answers={[
        { value: true, props: { title: 'Enable' } },
        { value: false, props: { title: 'Disable' } },
      ]}
      onAnswered={answer}
    />
  );
};

const TopicRow = ({ topic, isDeviceEnabled }: { topic: Topic; isDeviceEnabled: boolean }) => {
  const dispatch = useDispatch();
  if (topic.__typename === 'NotificationToggle')
    return <PushToggle notificationToggle={makeFragmentData(topic, PushToggleRow_NotificationToggle)} />;
  const open = () => dispatch(accountAdmin.gotoPushNotifications(topic.id));
  return (
    <ListItem.Text title={topic.groupLabel} disabled={!isDeviceEnabled} onPress={isDeviceEnabled ? open : undefined} />
  );
};

const kinds = new Set<unknown>(['NotificationToggle', 'NotificationGroup']);

/** Notification settings. Groups open on a new page of the same screen. */
export const PushNotificationsScreen = ({ navigation }: ScreenProps<'AccountPushNotifications'>) => {
  const groupId = navigation.getParam('notificationGroupId');
  const { data, loading } = useUserSettingsQuery();
  const { isDeviceNotificationEnabled = false, toggleDeviceNotification } = useDeviceNotificationSettings();
  const topics = data?.userSettings?.pushNotificationsSettings;
  if (!topics && !loading) return <PermissionQuestion />;

  const shown: readonly Topic[] = (groupId ? mapGroups(topics).get(groupId)?.notificationChildren : topics) ?? [];
  return (
    <PageContainer name="Push Notification Preferences">
      <Templates.Basic>
        <Header title={groupId ?? 'Push notifications'} />
        <TemplateElements.Body>
          {topics ? (
            <List>
              {!groupId && (
                <ListItem.Switch
                  title="Enable push notifications"
                  value={isDeviceNotificationEnabled}
                  onChange={() => void toggleDeviceNotification()}
                />
              )}
              {shown
                .filter(({ __typename }) => kinds.has(__typename))
                .map((topic) => (
                  <TopicRow
                    key={`${topic.__typename} ${topic.id}`}
                    topic={topic}
                    isDeviceEnabled={isDeviceNotificationEnabled}
                  />
                ))}
            </List>
          ) : (
            <Spinner flex={1} />
          )}
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  // Aligns the back button with that of other pages.
  header: { paddingTop: 6, paddingBottom: 24, marginLeft: -8, marginRight: -8 },
});
