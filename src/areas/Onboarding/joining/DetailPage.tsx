import type { ReactNode } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { TextInputGroup } from '../../../design/widgets/inputs/TextInputGroup';
import { getButtonStatus } from '../../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useNavigationFocus } from '../../../navigation/hooks';

type DetailPageProps = {
  /** Page name in session recordings. */
  name: string;
  title: string;
  canSubmit: boolean;
  isSending: boolean;
  submit: () => void;
  children: ReactNode;
};

/** Asks a new investor for a single detail. */
export const DetailPage = ({ name, title, canSubmit, isSending, submit, children }: DetailPageProps) => {
  const status = getButtonStatus(isSending, canSubmit);
  const press = () => {
    if (status === 'active') submit();
  };
  return (
    <FullStoryView name={name} trackRendered fillParent>
      <TextInputGroup autoFocus={useNavigationFocus()} onKeyboardSubmit={press}>
        <SimplePage title={title} Body={children} button={{ text: 'Continue', status, onPress: press }} />
      </TextInputGroup>
    </FullStoryView>
  );
};
