/*
 * Ends the history page with two fixed questions. One leads to the page for a missing referral,
 * the other opens the referral agreement and tracks the press.
 */
import { trackEvent } from '../../../../core/analytics/facade';
import { useReferralAgreementUrl } from '../../../../core/links';
import { useDispatch } from '../../../../core/store/hooks';
import { VelorText } from '../../../../design/foundations/text/Text';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { openLink } from '../../../../navigation/openLink';
import { useGoToMissingReferee } from '../useGoToMissingReferee';

/** `useTopLine` draws a line above the first row. */
export const FAQ = ({ useTopLine = false }: { useTopLine?: boolean }) => {
  const dispatch = useDispatch();
  // The row calls this through an arrow function, so the press event is not passed on as an
  // argument.
  const goToMissingReferee = useGoToMissingReferee();
  const url = useReferralAgreementUrl();
  // None of the three dispatches is awaited, so tracking doesn't hold up the link. The first event
  // carries the same URL that is opened.
  const openTerms = () => {
    void dispatch(trackEvent('clicked-referral-disclosures', { url }));
    void dispatch(trackEvent('referrals-v2-disclosures-rendered'));
    void dispatch(openLink(url));
  };
  return (
    <>
      <VelorText.SubtitleOne>FAQ</VelorText.SubtitleOne>
      <List useTopLine={useTopLine}>
        <ListItem.Text minHeight={42} title="What if I’m missing a referral?" onPress={() => goToMissingReferee()} />
        <ListItem.Text minHeight={42} title="What are the terms and conditions?" onPress={openTerms} />
      </List>
    </>
  );
};
