import type { PropsWithChildren } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { DistributionDividendPaymentDetails } from '../../Cash/shared/receipts/DistributionDividendPaymentDetails';
import { InterestPaymentDetails } from '../../Cash/shared/receipts/InterestPaymentDetails';
import { TransferSummaryAppBar } from '../shared/receipt/TransferSummaryAppBar';

const PaymentPage = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        <TransferSummaryAppBar showBackButton onExit={useGoBack()} />
      </TemplateElements.Header>
      <TemplateElements.Body>
        <Spacer.V spacing={2} />
        {children}
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);

export const InterestPaymentDetailScreen = ({ navigation }: ScreenProps<'ActivityCenter/InterestPaymentDetail'>) => (
  <PaymentPage name="Interest Payment Details">
    <InterestPaymentDetails interestPaymentId={navigation.getParam('interestPaymentId') ?? ''} />
  </PaymentPage>
);

export const DistributionPaymentDetailScreen = ({
  navigation,
}: ScreenProps<'ActivityCenter/DistributionPaymentDetail'>) => (
  <PaymentPage name="Distribution Payment Details">
    <DistributionDividendPaymentDetails dividendPaymentId={navigation.getParam('dividendPaymentId') ?? ''} />
  </PaymentPage>
);
