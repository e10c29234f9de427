import type { SectionRegistry } from '../../../../sdui/sections/ServerSection';
import { ContentNotificationCard, PortfolioRecapCard } from './ContentNotificationCard';
import { MivoAnswered } from './MivoAnswered';
import { SplashAnnouncementCard } from './SplashAnnouncementCard';
import { StrategyAnnouncementCard } from './StrategyAnnouncementCard';
import { TerminalCard } from './TerminalCard';
import type { Notification, Payload } from './types';

export const cardOfPayload: SectionRegistry<Payload, { item: Notification }> = {
  ContentNotificationPayload: ContentNotificationCard,
  StrategyAnnouncementNotificationPayload: StrategyAnnouncementCard,
  MivoAnsweredNotificationPayload: MivoAnswered,
  TerminalNotificationPayload: TerminalCard,
  SplashAnnouncementNotificationPayload: SplashAnnouncementCard,
  PortfolioRecapNotificationPayload: PortfolioRecapCard,
  GiftCardNotificationPayload: null,
  IncomeNotificationPayload: null,
};
