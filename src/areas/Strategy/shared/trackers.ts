import { trackInteractionEvent } from '../../../core/analytics/facade';

interface Tracked {
  componentId: string;
}

interface TrackedWithin extends Tracked {
  parentComponentId?: string;
}

export const trackStrategyViewStrategyScreenSection = (properties: TrackedWithin) =>
  trackInteractionEvent({
    ...properties,
    componentType: 'strategy_screen_section',
    actionType: 'view',
    parentComponentType: 'strategy_screen_tab',
  });

export const trackStrategyViewStrategyScreenTab = (properties: Tracked) =>
  trackInteractionEvent({ ...properties, componentType: 'strategy_screen_tab', actionType: 'view' });

export const trackStrategyTapLinkListItem = (properties: TrackedWithin) =>
  trackInteractionEvent({
    ...properties,
    componentType: 'link_list_item',
    actionType: 'tap',
    parentComponentType: 'strategy_screen_section',
  });
