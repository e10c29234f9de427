import type { ReactNode } from 'react';

import { LineDrawing } from '../../../design/foundations/icons/LineDrawing';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { SubtitleSection } from '../pages/header';
import type { checklist } from './drawings';

type QuizPageProps = {
  name: string;
  /** False for results: they have only their own buttons. */
  canGoBack?: boolean;
  drawing?: typeof checklist;
  title: string;
  subtitle?: string;
  footer?: ReactNode;
  children?: ReactNode;
};

/** Page with a drawing, a large heading and a text. */
export const QuizPage = ({ name, canGoBack = false, drawing, title, subtitle, footer, children }: QuizPageProps) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        {canGoBack ? <AppBar.ConnectedBackRow /> : <AppBar.Empty />}
      </TemplateElements.Header>
      <TemplateElements.Body>
        <Spacer.V spacing={4} />
        {drawing && <LineDrawing {...drawing} />}
        <Spacer.V spacing={8} />
        <VelorText.Heading2>{title}</VelorText.Heading2>
        {subtitle ? <SubtitleSection subtitleText={subtitle} /> : null}
        {children}
        <Spacer.V spacing={8} />
      </TemplateElements.Body>
      {footer && <TemplateElements.Footer>{footer}</TemplateElements.Footer>}
    </Templates.Basic>
  </PageContainer>
);
