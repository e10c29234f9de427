import type { FunctionComponent } from 'react';

import { VelorText } from '../../../design/foundations/text/Text';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import type { HomeScreenQuery } from '../../../graphql/generated/operations';
import { HomeLogoRow } from '../HomeLogoRow';

interface SectionsHomeScreenProps {
  home: NonNullable<HomeScreenQuery['uiHomeScreen']>;
  accountId: string;
  refetch: () => Promise<unknown>;
}

/** The home that the service composes of sections. They are not drawn yet. */
export const SectionsHomeScreen: FunctionComponent<SectionsHomeScreenProps> = () => (
  <Templates.Basic>
    <TemplateElements.Header appBarType="none">
      <HomeLogoRow />
    </TemplateElements.Header>
    <TemplateElements.Body>
      <VelorText.BodyOne color="text.secondary">The sections of this page are not built yet.</VelorText.BodyOne>
    </TemplateElements.Body>
  </Templates.Basic>
);
