/*
 * Looks up the component for a page by its `__typename` and spreads the page's fields into it as
 * props. The type of the map demands an entry for every kind in the generated union, so a new kind
 * doesn't compile until it has a component.
 */
import type { ComponentType } from 'react';

import { throwErrorSafe, UnreachableCaseError } from '../../../../core/reporting/errors';
import { ownValue } from '../../../../utils/json';
import { PricingAnnouncementPageOverview } from './AnnouncementOverview';
import { PricingAnnouncementPageFeeComparison } from './FeeComparison';
import { PricingAnnouncementPageFeeSchedule } from './FeeSchedule';
import type { AnnouncementPage, PageOf } from './types';
import { PricingAnnouncementPageValueProps } from './ValueProps';

/** Component for each kind of page. */
const kinds: { [Kind in AnnouncementPage['__typename']]: ComponentType<PageOf<Kind>> } = {
  PricingAnnouncementPageFeeComparison,
  PricingAnnouncementPageOverview,
  PricingAnnouncementPageFeeSchedule,
  PricingAnnouncementPageValueProps,
};

/** Page of an announcement. A kind that this version doesn't know stays empty. */
export const PricingAnnouncementPage = ({ page }: { page: AnnouncementPage }) => {
  // Widened to a string, because a server can send kinds that the generated types don't list.
  const kind: string | undefined = page.__typename;
  if (!kind) return null;
  const Page = ownValue(kinds as Record<string, ComponentType<never>>, kind) as ComponentType<AnnouncementPage>;
  if (Page) return <Page {...page} />;
  // The error names the unknown kind. If the call returns, the page renders as nothing.
  throwErrorSafe(
    new UnreachableCaseError(page as never, `Received unsupported pricing announcement page type: __typename:${kind}`),
  );
  return null;
};
