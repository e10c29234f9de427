import { StyleSheet, View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import type { AccountRecord } from '../../../core/accounts/records';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { List } from '../../../design/widgets/list/List';
import { RadioSelectedIcon } from '../../../design/widgets/select/SelectIndicators';
import { SimpleDescription } from '../../../design/widgets/simple-page/SimpleDescription';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import { usePageMemory } from '../../../navigation/pageMemory';
import { openAccount } from './openAccount';
import { accountKinds, type Option } from './options';

type Kind = (typeof accountKinds)[number]['value'];

const findTaken = (accounts: readonly Pick<AccountRecord, 'accountType'>[]): Record<Kind, boolean> => {
  const openTypes = accounts.map(({ accountType }) => accountType);
  return {
    individual: openTypes.includes('individual'),
    ira: openTypes.includes('ira_traditional') && openTypes.includes('ira_roth'),
  };
};

const useAccountKinds = () => {
  const taken = findTaken(useSelector(admin.selectActiveAccounts));
  const openable = useSelector((state) => admin.getValidNewAccountTypes(state).length);
  return { openable, taken };
};

const begin = (state: StoreState): { selected?: Kind } => {
  if (!admin.getValidNewAccountTypes(state).length) return {};
  return { selected: findTaken(admin.selectActiveAccounts(state)).individual ? 'ira' : 'individual' };
};

export const AccountTypeScreen = () => {
  const dispatch = useDispatch();
  const chat = useOpenCRMChat({ isTracked: false });
  const { openable, taken } = useAccountKinds();
  const [{ selected }, remember] = usePageMemory(begin);

  const texts = [
    'You have already opened the maximum number of account types on Velor.',
    '',
    'Even though you can enroll in multiple accounts, let’s start with what’s most important to you.',
  ];
  const description = texts[Math.min(openable, 2)];
  return (
    <SimplePage
      AppBar={
        <AppBar.MultiRow
          title={openable ? 'Where would you like to start?' : 'Maximum number of accounts reached'}
          BackRowCTA={<AppBar.NeedHelpElement onPress={chat.onOpenCRM} />}
        />
      }
      Body={
        <>
          {description ? <SimpleDescription text={description} /> : null}
          <List useDivider={false}>
            {accountKinds.map((kind, index) => (
              <View key={kind.value}>
                {index > 0 && <Spacer.V spacing={5} />}
                <AccountCard
                  kind={kind}
                  hint={
                    kind.value === 'individual' ? (taken.individual ? 'Already Opened' : 'Most Flexible') : undefined
                  }
                  isSelected={kind.value === selected}
                  isTaken={taken[kind.value]}
                  onPress={() => remember({ selected: kind.value })}
                />
              </View>
            ))}
          </List>
          <CRMChatUnavailableDrawer
            visible={chat.showErrorModal}
            setVisible={chat.setModalVisible}
            message={chat.errorMessage}
          />
        </>
      }
      button={{
        text: 'Continue',
        status: 'active',
        onPress: () => dispatch(openAccount.setCreateAccountType(selected ?? 'individual')),
      }}
    />
  );
};

type AccountCardProps = {
  kind: Option<Kind>;
  hint?: string;
  isSelected: boolean;
  isTaken: boolean;
  onPress: () => void;
};

const AccountCard = ({ kind, hint, isSelected, isTaken, onPress }: AccountCardProps) => {
  const chosen = useColorSetting_DEPRECATED('volatilityTitle');
  const idle = useColorSetting_DEPRECATED('divider');
  const tint = useColorSetting_DEPRECATED('VelorCard.backgroundV2');
  return (
    <PressableOpacityV2
      role="radio"
      aria-checked={isSelected}
      active={!isTaken}
      disabledOpacity={0.5}
      onPress={onPress}
      style={[styles.card, { borderColor: isSelected ? chosen : idle }, isSelected && { backgroundColor: tint }]}
    >
      <View style={styles.texts}>
        {hint && <VelorText.Caption color="text.hyperlink">{hint}</VelorText.Caption>}
        <VelorText.SubtitleOne>{kind.label}</VelorText.SubtitleOne>
        <Spacer.V spacing={1} />
        <VelorText.BodyTwo color="text.secondary">{kind.subtitle}</VelorText.BodyTwo>
      </View>
      {isSelected ? <VelorIcon.FilledCircleCheckmark complete /> : <RadioSelectedIcon />}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 20, borderWidth: 1, borderRadius: 4 },
  texts: { flex: 1 },
});
