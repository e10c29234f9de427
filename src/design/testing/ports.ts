import {
  ApiAnnouncement,
  BackgroundVideo,
  openChat,
  openLink,
  useActiveNavigationRoutes,
  useCanGoBack,
  useIsFocused,
  useNavigation,
} from '../ports';

/** Fills the ports with a screen that is in front and can't navigate. */
export const fillPorts = () => {
  openLink.fill((link) => ({ type: `open ${link}` }));
  openChat.fill(() => ({ type: 'open chat' }));
  useNavigation.fill(() => ({ goBack: () => {} }));
  useIsFocused.fill(() => true);
  useActiveNavigationRoutes.fill(() => []);
  useCanGoBack.fill(() => false);
  BackgroundVideo.fill(() => null);
  ApiAnnouncement.fill(() => null);
};
