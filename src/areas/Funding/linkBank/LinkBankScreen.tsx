import { useDispatch } from '../../../core/store/hooks';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { BankIntro } from '../../Banks/shared/BankIntro';
import { useBankLinking } from '../../Banks/shared/useBankLinking';
import { setFundingSource } from '../shared/fundingSource';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

export const LinkBankScreen = () => {
  const dispatch = useDispatch();
  const { state, navigateToNextScreen } = useFundingFlowContext();
  const { initiate, isLoading } = useBankLinking({
    accountId: state.accountId ?? '',
    alertOnError: true,
    onSuccess: async ({ sourceId }) => {
      dispatch(setFundingSource({ sourceType: 'external', sourceId }));
      await navigateToNextScreen({ inPlace: true });
    },
  });
  return (
    <PageContainer name="MoneyMovements/LinkBank">
      <Templates.Basic>
        <TemplateElements.Header />
        <TemplateElements.Body>
          <BankIntro
            title={isLoading ? 'Connecting your bank...' : 'Let’s connect your bank account.'}
            text="We use bank-level security and encryption to keep your details safe."
          />
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <VDLButton variant="primary" text="Link Instantly" loading={isLoading} onPress={initiate} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};
