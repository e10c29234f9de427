import { ENABLE_LIVE_CHAT } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { openNewChat } from '../../../Support/shared/chat';
import { FaqItemList } from '../FaqItemList';
import type { FaqItems } from '../types';

interface NeedHelpDrawerHomeProps {
  show: boolean;
  onDismiss: () => void;
  title: string;
  description?: string;
  faqItems: FaqItems;
}

export const NeedHelpDrawerHome = ({ show, onDismiss, title, description, faqItems }: NeedHelpDrawerHomeProps) => {
  const dispatch = useDispatch();
  const isLive = useFeatureFlag(ENABLE_LIVE_CHAT, false);
  return (
    <Drawer show={show} onDismiss={onDismiss} closeButtonType="X" title={title} subtitle={description}>
      <FaqItemList faqItems={faqItems} />
      <Spacer.V spacing={5} />
      <VDLButton
        variant="primary"
        text={`Chat with ${isLive ? 'the Velor team' : 'our Virtual Assistant'}`}
        onPress={() => void logFailure(dispatch(openNewChat()))}
      />
      <Spacer.V spacing={2} />
      <Buttons.Text text="Close" textColor="text.primary" paddingVertical={16} onPress={onDismiss} />
    </Drawer>
  );
};
