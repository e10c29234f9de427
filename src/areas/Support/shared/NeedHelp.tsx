/*
 * Connects the app bar's help element to the chat thunk. The promise goes through `logFailure`,
 * because the thunk rejects after showing its alert.
 */
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { openChatWindow } from './chat';

/** App bar button that opens the support chat. */
export const NeedHelp = ({ helpText }: { helpText?: string }) => {
  const dispatch = useDispatch();
  return <AppBar.NeedHelpElement helpText={helpText} onPress={() => void logFailure(dispatch(openChatWindow()))} />;
};
