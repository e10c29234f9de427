/*
 * Adapts a section from the server to the shared content card, and draws nothing without a header.
 */
import type { UiCashStrategySectionMiniContentCardFieldsFragment } from '../../../../graphql/generated/operations';
import { SimpleContentCard } from '../../../../sdui/cards/SimpleContentCard';

/**
 * The section id serves as the unique id of the card. A missing subheader becomes an empty string,
 * while a missing header drops the whole card.
 */
export const UiCashStrategySectionMiniContentCard = ({
  section: { sectionId, header, subheader, icon, action, canBeDismissed, disclosures },
}: {
  section: UiCashStrategySectionMiniContentCardFieldsFragment;
}) =>
  header ? (
    <SimpleContentCard
      horizontalSpacing={20}
      uniqueId={sectionId}
      title={header}
      subtitle={subheader ?? ''}
      icon={icon}
      action={action}
      canBeDismissed={canBeDismissed}
      disclosure={disclosures}
    />
  ) : null;
