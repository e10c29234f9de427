import type { FunctionComponent } from 'react';

import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import type { HomeScreenQuery } from '../../../graphql/generated/operations';

interface SectionsHomeScreenProps {
  home: NonNullable<HomeScreenQuery['uiHomeScreen']>;
  accountId: string;
  refetch: () => Promise<unknown>;
}

/** The home that the service composes of sections. They are not drawn yet. */
export const SectionsHomeScreen: FunctionComponent<SectionsHomeScreenProps> = () => (
  <Templates.Basic>
    <TemplateElements.Header appBarType="none">
      <AppBar.LogoRow />
    </TemplateElements.Header>
    <TemplateElements.Body>
      <VelorText.BodyOne color="text.secondary">The sections of this page are not built yet.</VelorText.BodyOne>
    </TemplateElements.Body>
  </Templates.Basic>
);
