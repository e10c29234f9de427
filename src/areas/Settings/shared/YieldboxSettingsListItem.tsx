import { gotoYieldboxPromo } from '../../../core/accounts/current';
import { ENABLE_YIELDBOX } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Divider } from '../../../design/widgets/basics/Divider';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useYieldboxSettingQuery } from '../../../graphql/generated/operations';

const Row = ({ accountId }: { accountId: string }) => {
  const dispatch = useDispatch();
  const isEnabled = useYieldboxSettingQuery().data?.user?.settings?.yieldboxEnabled ?? false;
  return (
    <>
      <ListItem.Text
        title="Yieldbox"
        subtitle={isEnabled ? 'You have Yieldbox enabled' : 'Automate your cash savings'}
        onPress={() => dispatch(isEnabled ? goto('YieldboxSettings', { accountId }) : gotoYieldboxPromo(accountId))}
      />
      <Divider verticalSpacing={2} />
    </>
  );
};

/** Opens the Yieldbox settings, or the offer if Yieldbox is off. */
export const YieldboxSettingsListItem = ({ accountId }: { accountId: string }) =>
  useFeatureFlag(ENABLE_YIELDBOX, false) ? <Row accountId={accountId} /> : null;
