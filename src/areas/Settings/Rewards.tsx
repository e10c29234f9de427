import { goto } from '../../core/navigation/commands';
import { useDispatch } from '../../core/store/hooks';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { SimplePage } from '../../design/widgets/simple-page/SimplePage';

export const Rewards = () => {
  const dispatch = useDispatch();
  return (
    <SimplePage
      title="Rewards"
      Body={
        <List>
          <ListItem.Text title="Referral History" onPress={() => dispatch(goto('ReferralSummary'))} />
          <ListItem.Text
            title="Promo Code"
            onPress={() => dispatch(goto('PromoCodes/Validate', { promoCode: undefined }))}
          />
          <ListItem.Text title="Gift Card Dashboard" onPress={() => dispatch(goto('Gifts/Dashboard'))} />
        </List>
      }
    />
  );
};
