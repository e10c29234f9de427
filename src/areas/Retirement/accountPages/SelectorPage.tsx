import type { ReactNode } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';

type SelectorPageProps = { title: string; text?: string; onContinue?: () => void; children: ReactNode };

/** Page with one question about the accounts of a rollover. */
export const SelectorPage = ({ title, text, onContinue, children }: SelectorPageProps) => (
  <Templates.Basic>
    <TemplateElements.Header appBarTitle={title} />
    <TemplateElements.Body>
      {text && (
        <>
          <Spacer.V spacing={2} />
          <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
        </>
      )}
      <Spacer.V spacing={8} />
      {children}
    </TemplateElements.Body>
    {onContinue && (
      <TemplateElements.Footer>
        <VDLButton variant="primary" text="Continue" onPress={onContinue} />
      </TemplateElements.Footer>
    )}
  </Templates.Basic>
);
