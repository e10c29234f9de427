import type { ComponentProps, ReactNode } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';

type Request = {
  data?: unknown;
  error?: ComponentProps<typeof ErrorBody>['error'];
  refetch: () => Promise<unknown>;
};

/**
 * First request that failed without any data, so that the page can offer a retry. Data from earlier stays on screen.
 */
export const findFailure = (requests: readonly Request[]) => {
  const failed = requests.find(({ data, error }) => error && !data);
  return failed?.error && { error: failed.error, refetch: failed.refetch };
};

type ChoicePageProps = {
  name: string;
  title?: string;
  subtitle?: string;
  failure?: ComponentProps<typeof ErrorBody>;
  isLoading: boolean;
  children: ReactNode;
};

/** Page with one question and its answers. */
export const ChoicePage = ({ name, title, subtitle, failure, isLoading, children }: ChoicePageProps) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header>
        {title && <VelorText.Heading2 role="heading">{title}</VelorText.Heading2>}
        {subtitle && (
          <>
            <Spacer.V spacing={2} />
            <VelorText.BodyOne color="text.secondary">{subtitle}</VelorText.BodyOne>
          </>
        )}
        <Spacer.V spacing={5} />
      </TemplateElements.Header>
      <TemplateElements.Body>
        {failure && <ErrorBody {...failure} />}
        {!failure && (isLoading ? <Spinner height={200} /> : children)}
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);
