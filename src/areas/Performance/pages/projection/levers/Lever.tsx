/*
 * Draws one tappable checklist row and reports the tap to analytics. The completed flag decides
 * the icon, its colour and whether the action label and chevron appear. The row keeps no state of
 * its own: its data arrives through props, and a tap leaves through onPress, followed by a
 * tracking event whose type is looked up from the id.
 */
import { useTrackEvent } from '../../../../../core/analytics/facade';
import { VelorIcon } from '../../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../../design/foundations/text/Text';
import { useColor } from '../../../../../design/foundations/theme/colors';
import { SduiIcon, type ServerIcon } from '../../../../../design/server/SduiIcon';
import { Divider } from '../../../../../design/widgets/basics/Divider';
import type { LeverId } from '../../../../../graphql/generated/schema';

interface LeverProps {
  id: LeverId | null;
  label: string | null;
  actionLabel: string | null;
  /**
   * Null counts as not completed: the row then takes incompleteIcon and shows the action label.
   */
  completed: boolean | null;
  incompleteIcon: ServerIcon | null;
  completeIcon: ServerIcon | null;
  /** Position in the list. */
  i: number;
  onPress: () => void;
}

/**
 * Keyed by LeverId, so an id added to the schema fails type checking until it has an entry here.
 */
const actionTypes: Record<LeverId, string> = {
  DIVERSIFY: 'diversifyPortfolioIncomplete',
  RECURRING: 'recurringInvestmentIncomplete',
  VELORCASH: 'velorCashInvestmentIncomplete',
};

/**
 * Gives null without an id, and also for an id that has no entry at run time, since ?? turns the
 * undefined of the lookup into null.
 */
export const determineActionType = (id: LeverId | null) => (id && actionTypes[id]) ?? null;

/** Row of the checklist, done or still to do. */
export const Lever = ({ id, label, actionLabel, completed, incompleteIcon, completeIcon, i, onPress }: LeverProps) => {
  const trackEvent = useTrackEvent();
  const doneColor = useColor('accent.core');
  const openColor = useColor('text.secondary');
  const chevronColor = useColor('text.primary');
  const icon = completed ? completeIcon : incompleteIcon;
  return (
    <>
      {i !== 0 && <Divider />}
      <Spacer.V spacing={6} />
      <PressableOpacityV2
        active={!completed}
        onPress={() => {
          // The row's own action comes first and the event is not awaited, so the tap never waits
          // for analytics.
          onPress();
          void trackEvent('tapped-wealth-portfolio-future-action', { actionType: determineActionType(id) });
        }}
      >
        <Row.SpaceBetween>
          <Row style={{ flexShrink: 1 }}>
            {icon && <SduiIcon icon={icon} fill={completed ? doneColor : openColor} />}
            <Spacer.H spacing={3} />
            <VelorText.BodyOne style={{ flexShrink: 1 }}>{label}</VelorText.BodyOne>
          </Row>
          {!completed && (
            <Row>
              <VelorText.Button>{actionLabel}</VelorText.Button>
              <Spacer.H spacing={3} />
              <VelorIcon.ChevronRight width={12} height={12} fill={chevronColor} />
            </Row>
          )}
        </Row.SpaceBetween>
      </PressableOpacityV2>
      <Spacer.V spacing={6} />
    </>
  );
};
