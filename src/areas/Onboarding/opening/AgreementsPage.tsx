import type { ReactNode } from 'react';

import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';

export type AgreementProps = { isBusy: boolean; onAgree: () => void };

type AgreementsPageProps = AgreementProps & {
  /** Page name in session recordings. */
  name: string;
  AppBar: ReactNode;
  children: ReactNode;
};

export const AgreementsPage = ({ name, AppBar, isBusy, onAgree, children }: AgreementsPageProps) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">{AppBar}</TemplateElements.Header>
      <TemplateElements.Body horizontalOnly={false}>{children}</TemplateElements.Body>
      <TemplateElements.Footer>
        <VDLButton variant="primary" text="I agree" loading={isBusy} onPress={onAgree} />
      </TemplateElements.Footer>
    </Templates.Basic>
  </PageContainer>
);
