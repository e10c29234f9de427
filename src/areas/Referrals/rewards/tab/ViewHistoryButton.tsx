/*
 * Links to the referral history, from the page title in one design and from the header picture in
 * the other.
 */
import { goto } from '../../../../core/navigation/commands';
import { VelorText } from '../../../../design/foundations/text/Text';
import { makeUseGoTo } from '../../../../navigation/hooks';

/**
 * Created once outside the component, so every render calls the same hook.
 */
const useGoToHistory = makeUseGoTo(() => goto('ReferralSummary'));

export const ViewHistoryButton = () => {
  const goToHistory = useGoToHistory();
  return (
    <VelorText.Button color="text.hyperlink" hitSlop={12} onPress={() => goToHistory()}>
      View History
    </VelorText.Button>
  );
};
