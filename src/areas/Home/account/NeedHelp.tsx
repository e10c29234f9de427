import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { openChat } from '../../../design/ports';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';

/** Opens the chat with the support team. */
export const NeedHelp = () => {
  const dispatch = useDispatch();
  return <AppBar.NeedHelpElement onPress={() => void logFailure(dispatch(openChat()))} />;
};
