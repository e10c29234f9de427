import { useDispatch } from '../../../../core/store/hooks';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { microVerify } from '../microVerify';

export const MicroSuccess = () => {
  const dispatch = useDispatch();
  return (
    <SimplePage
      title="Submitted!"
      preventBack
      Body={
        <VelorText.BodyOne color="text.secondary">
          If there are any issues verifying your account, we'll let you know.
        </VelorText.BodyOne>
      }
      button={{ text: 'Done', status: 'active', onPress: () => dispatch(microVerify.next()) }}
    />
  );
};
