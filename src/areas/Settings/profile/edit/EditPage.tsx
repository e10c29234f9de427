import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { closeKeyboard } from '../../../../design/widgets/inputs/closeKeyboard';
import { TextInputGroup } from '../../../../design/widgets/inputs/TextInputGroup';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { getButtonStatus } from '../../../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../../design/widgets/support/chat';
import { useInert } from '../../../../platform/inert';
import { Problem } from '../../../Onboarding/shared/Problem';

const NeedHelp = () => {
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  return (
    <>
      <AppBar.NeedHelpElement onPress={onOpenCRM} />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};

interface EditPageProps {
  name: string;
  title: string;
  subtitle?: string;
  hasHelp?: boolean;
  /** The inputs. Disabled while sending, so that the success message matches what was saved. */
  children: ReactNode;
  problem?: string;
  /** Shown below the error message. */
  Note?: ReactNode;
  buttonText?: string;
  canSubmit: boolean;
  isSending: boolean;
  submit: () => void;
}

/** Page for editing a part of the profile. Its inputs are excluded from session recordings. */
export const EditPage = ({
  name,
  title,
  subtitle,
  hasHelp = false,
  children,
  problem,
  Note,
  buttonText = 'Continue',
  canSubmit,
  isSending,
  submit,
}: EditPageProps) => {
  const status = getButtonStatus(isSending, canSubmit);
  const press = () => {
    if (status !== 'active') return;
    closeKeyboard();
    submit();
  };
  return (
    <PageContainer name={name}>
      <TextInputGroup onKeyboardSubmit={press}>
        <SimplePage
          title={title}
          subtitle={subtitle}
          BackRowCTA={hasHelp && <NeedHelp />}
          Body={
            <>
              <Spacer.V spacing={2} />
              <FullStoryView exclude>
                <View {...useInert(isSending)}>{children}</View>
              </FullStoryView>
              <Problem text={problem} color="states.error" />
              {Note}
            </>
          }
          button={{ text: buttonText, status, onPress: press }}
        />
      </TextInputGroup>
    </PageContainer>
  );
};
