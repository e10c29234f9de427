import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';

export const UiHoldingScreenEmphasizedContent = () => (
  <VelorPadded horizontalOnly useFlex={false}>
    <VelorText.BodyOne color="text.secondary">More about this holding is on its way.</VelorText.BodyOne>
  </VelorPadded>
);
