import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { glyphs } from '../../../design/foundations/icons/glyphs.data';
import { themedIcon } from '../../../design/foundations/icons/themedIcon';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { Banner } from './Banner';

const RecurringTransfersQuery = graphql(`
  query RecurringTransfers {
    user {
      _CACHE_ID
      accounts {
        _CACHE_ID
        accountType
        recurringTransfers {
          _CACHE_ID
          amountType
        }
      }
    }
  }
`);

const BrokenLinkIcon = themedIcon(glyphs['link-break']);

const useHasLevelfill = () => {
  const accounts = useQuery(RecurringTransfersQuery).data?.user?.accounts;
  const individual = accounts?.find((account) => account?.accountType === 'individual');
  return individual?.recurringTransfers?.some((transfer) => transfer?.amountType === 'levelfill') ?? false;
};

/** The app may no longer move money from or to a linked bank. */
export const AuthInvalidBanner = () => {
  const dispatch = useDispatch();
  const hasLevelfill = useHasLevelfill();
  return (
    <Banner
      variant="warning"
      IconLeft={<BrokenLinkIcon />}
      text={hasLevelfill ? 'Your Levelfill failed' : 'Your bank link needs to be updated'}
      fullstoryElementName="failed-levelfill-cta"
      onPress={() => dispatch(goto('BankReLink'))}
    />
  );
};
