import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import { NavHeader } from '../../../design/widgets/page/NavHeader';

/** Loading state of a modal, with a close button. */
export const FullScreenLoadingModal = ({ handleExit }: { handleExit: () => void }) => (
  <BasicModal
    ViewBody={
      <VelorBackground>
        <Spacer.V spacing={2} />
        <VelorPadded horizontalOnly useFlex={false}>
          <NavHeader HeaderLeft={<NavHeader.CloseButton onPress={handleExit} />} />
        </VelorPadded>
        <Spinner flex={1} />
      </VelorBackground>
    }
  />
);
