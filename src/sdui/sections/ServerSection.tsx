import type { ComponentType } from 'react';

import { throwErrorSafe, UnreachableCaseError } from '../../core/reporting/errors';
import { ErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import { ownValue } from '../json';

type Kind = { __typename: string };

type SectionProps<Section extends Kind, Shared> = { section: Section } & Shared;

/**
 * What draws each kind of section of a screen. A new kind in the service's schema does not compile until it has its
 * line here; `null` stands for a kind that draws nothing. `Shared` is what all sections get from their screen.
 */
export type SectionRegistry<Section extends Kind, Shared extends object = object> = {
  [Name in Section['__typename']]: ComponentType<SectionProps<Extract<Section, { __typename: Name }>, Shared>> | null;
};

type ServerSectionProps<Section extends Kind, Shared extends object> = {
  section: Section | null | undefined;
  registry: SectionRegistry<Section, Shared>;
  /** Precedes the section's kind in reports. */
  feature?: string;
  /** Who answers for the section, in reports. */
  service?: string;
  /** What all sections of the screen get. */
  shared?: Shared;
  /** The report of a kind that this version of the app does not know. */
  unknownMessage?: string;
};

/** One entry of what the service has put on a screen. Whatever is wrong with it, its neighbours are drawn. */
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
