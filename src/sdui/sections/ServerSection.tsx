import type { ComponentType } from 'react';

import { throwErrorSafe, UnreachableCaseError } from '../../core/reporting/errors';
import { ErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import { ownValue } from '../../utils/json';

type Kind = { __typename: string };

type SectionProps<Section extends Kind, Shared> = { section: Section } & Shared;

/**
 * Component for each kind of section on a screen. A new kind in the service's schema doesn't compile until it has an
 * entry here; `null` renders nothing. `Shared`: props that the screen passes to all sections.
 */
export type SectionRegistry<Section extends Kind, Shared extends object = object> = {
  [Name in Section['__typename']]: ComponentType<SectionProps<Extract<Section, { __typename: Name }>, Shared>> | null;
};

type ServerSectionProps<Section extends Kind, Shared extends object> = {
  section: Section | null | undefined;
  registry: SectionRegistry<Section, Shared>;
  /** Prefix of the section's kind in reports. */
  feature?: string;
  /** Team or service responsible for the section, in reports. */
  service?: string;
  /** Props for all sections of the screen. */
  shared?: Shared;
  /** Report for a kind that this app version doesn't know. */
  unknownMessage?: string;
};

/** One section of a screen described by the service. Errors don't affect its neighbours. */
export const ServerSection = <Section extends Kind, Shared extends object = object>({
  section,
  registry,
  feature,
  service = 'Components',
  shared,
  unknownMessage,
}: ServerSectionProps<Section, Shared>) => {
  if (!section?.__typename) return null;
  const { __typename } = section;
  const Section = ownValue<unknown>(registry, __typename) as ComponentType<{ section: Section }> | null | undefined;
  if (Section === undefined) throwErrorSafe(new UnreachableCaseError(__typename, unknownMessage));
  if (!Section) return null;
  return (
    <ErrorBoundary source={section} tags={{ feature: feature ? `${feature}-${__typename}` : __typename, service }}>
      <Section {...shared} section={section} />
    </ErrorBoundary>
  );
};
