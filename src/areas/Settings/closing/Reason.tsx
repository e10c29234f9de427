import { useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { SUPPORT_EMAIL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { SelectableOptionList } from '../../../design/widgets/select/SelectableOptionList';
import { shuffle } from '../../../utils/shuffle';
import { openChatWindow } from '../../Support/shared/chat';
import { closeAccount } from './closeAccount';
import { useStep } from './useStep';
import { useTrackWhenShown } from './useTrackWhenShown';

const current_screen = 'accountclosure/reason';

const EXCLUSIONS = 'exclusions';

const reasons = [
  { title: 'I need the money for other expenses.', value: 'expenses' },
  { title: "I'm consolidating my investments into fewer accounts.", value: 'consolidation' },
  { title: "I'd like more control over my investments.", value: 'freedom' },
  { title: "I'm unhappy with my performance.", value: 'performance' },
  { title: 'I cannot be invested in certain stocks.', value: EXCLUSIONS },
];

/** Shuffled once, so that the order doesn't change while the app runs. */
const options = [...shuffle(reasons), { title: 'Other', value: 'other' }].map((reason) => ({
  ...reason,
  isSelected: false,
}));

type RestrictionsDrawerProps = { show: boolean; onDismiss: () => void; closeAnyway: () => void };

/** Offers stock restrictions to users who would close their account because of certain stocks. */
const RestrictionsDrawer = ({ show, onDismiss, closeAnyway }: RestrictionsDrawerProps) => {
  const dispatch = useDispatch();
  const openSupportChat = () => void logFailure(dispatch(openChatWindow()));
  return (
    <Drawer.Short
      show={show}
      onDismiss={onDismiss}
      footer={
        <>
          <Buttons.Primary active text="Contact Support" onPress={openSupportChat} />
          <Spacer.V spacing={3} />
          <Buttons.Alternate text="Close Account Anyway" onPress={closeAnyway} />
        </>
      }
    >
      <Drawer.Header title="Setup your Stock Restrictions" />
      <Drawer.Text>
        You can add stock restrictions within your settings on the desktop app to exclude holdings from your
        investments. Contact {SUPPORT_EMAIL} for any questions.
      </Drawer.Text>
    </Drawer.Short>
  );
};

export const CloseAccount = () => {
  useStep('close/reason');
  useTrackWhenShown(current_screen, { current_screen });
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const [isOpen, setIsOpen] = useState(false);
  const choose = (reason: string) => {
    void track('clicked-reason', { current_screen, reason });
    dispatch(closeAccount.setReason(reason));
  };
  return (
    <PageContainer name="CloseAccountReason">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Tell us why you'd like to close your account?" />
        <TemplateElements.Body>
          <Spacer.V spacing={3} />
          <VelorText.BodyOne color="text.secondary">We want to help support you better.</VelorText.BodyOne>
          <Spacer.V spacing={6} />
          <SelectableOptionList
            opensNextPage
            options={options}
            onSelectionChanged={(reason) => (reason === EXCLUSIONS ? setIsOpen(true) : choose(reason))}
          />
          <Spacer.V spacing={6} />
        </TemplateElements.Body>
      </Templates.Basic>
      <RestrictionsDrawer
        show={isOpen}
        onDismiss={() => setIsOpen(false)}
        closeAnyway={() => {
          setIsOpen(false);
          choose(EXCLUSIONS);
        }}
      />
    </PageContainer>
  );
};
