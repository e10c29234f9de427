import { useDispatch } from '../../../core/store/hooks';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { OnboardAppBar } from '../../Onboarding/shared/OnboardAppBar';
import { microLink } from './microLink';

export const MicroSuccess = () => {
  const dispatch = useDispatch();
  return (
    <SimplePage
      AppBar={<OnboardAppBar.MultiRowNoProgressBar showBackButton title="Account Pending" />}
      Body={
        <VelorParagraph>
          <VelorText.BodyOne color="text.secondary">
            In 2-3 business days you will see two small (less than $1.00) amounts appear in your bank account from
            "Velor Invest".
          </VelorText.BodyOne>
          <VelorText.BodyOne color="text.secondary">
            You will need to verify these amounts in the app to confirm your bank account.
          </VelorText.BodyOne>
        </VelorParagraph>
      }
      button={{ text: 'Done', status: 'active', onPress: () => dispatch(microLink.next()) }}
    />
  );
};
