/*
 * Lists the questions that the service sends, followed by a fixed one about missing referrals.
 * Pressing a question from the service opens the drawer named by its key, and hands over the title
 * and the analytics event. The fixed question leaves for another page instead.
 */
import { VelorText } from '../../../../design/foundations/text/Text';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import type { ReferralScreenQuery } from '../../../../graphql/generated/operations';
import { useGlobalDrawer } from '../../../../sdui/globalDrawer/useGlobalDrawer';
import { useGoToMissingReferee } from '../useGoToMissingReferee';

type Screen = NonNullable<ReferralScreenQuery['referralScreen']>;
type Item = NonNullable<NonNullable<Screen['faq']>['faqItems']>[number];

/** Questions from the service. Each opens a drawer with its answer. */
export const FAQ = ({ items }: { items: readonly Item[] }) => {
  const { openDrawer } = useGlobalDrawer();
  const goToMissingReferee = useGoToMissingReferee();
  // The title is also the React key, so titles must differ within the list. The fixed row doesn't
  // depend on the items and remains when there are none.
  return (
    <>
      <VelorText.SubtitleOne>FAQ</VelorText.SubtitleOne>
      <List useLastItemDivider={false}>
        {items.map(({ key, title, analyticsEvent }) => (
          <ListItem.Text
            key={title}
            minHeight={42}
            title={title}
            onPress={() => openDrawer(key ?? '', { title, analyticsEvent })}
          />
        ))}
        <ListItem.Text minHeight={42} title="What if I’m missing a referral?" onPress={() => goToMissingReferee()} />
      </List>
    </>
  );
};
