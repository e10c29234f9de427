import { useTrackEvent } from '../../../../core/analytics/facade';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { openChat } from '../../../../design/ports';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { RECEIPT_SCREEN } from './receipt';

const NeedHelp = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const askForHelp = () => {
    void track('tapped-need-help', { Current_screen: RECEIPT_SCREEN });
    void logFailure(dispatch(openChat()));
  };
  return <AppBar.NeedHelpElement onPress={askForHelp} />;
};

type TransferSummaryAppBarProps = { showBackButton?: boolean; onExit: () => void };

/** App bar of all receipts. */
export const TransferSummaryAppBar = ({ showBackButton = false, onExit }: TransferSummaryAppBarProps) =>
  showBackButton ? (
    <AppBar.BackRow onBackPress={onExit} CTA={<NeedHelp />} />
  ) : (
    <AppBar.CloseRow onClosePress={onExit} CTA={<NeedHelp />} />
  );
