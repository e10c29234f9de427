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

/** The layers above, as far as widgets see them: a screen in front that leads nowhere. */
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
