import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { useDispatch, useSelector } from '../../../core/store/hooks';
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
import { openAccount } from './openAccount';
import { accountKinds, type Option } from './options';

type Kind = (typeof accountKinds)[number]['value'];

const useAccountKinds = () => {
  const openTypes = useSelector(admin.selectActiveAccounts).map(({ accountType }) => accountType);
  const openable = useSelector((state) => admin.getValidNewAccountTypes(state).length);
  const taken: Record<Kind, boolean> = {
    individual: openTypes.includes('individual'),
    ira: openTypes.includes('ira_traditional') && openTypes.includes('ira_roth'),
  };
  return { openable, taken };
};

export const AccountTypeScreen = () => {
  const dispatch = useDispatch();
  const chat = useOpenCRMChat();
  const { openable, taken } = useAccountKinds();
  const [selected, select] = useState<Kind | undefined>(() => {
    if (!openable) return undefined;
    return taken.individual ? 'ira' : 'individual';
  });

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
            {accountKinds.map((kind, place) => (
              <View key={kind.value}>
                {place > 0 && <Spacer.V spacing={5} />}
                <AccountCard
                  kind={kind}
                  hint={
                    kind.value === 'individual' ? (taken.individual ? 'Already Opened' : 'Most Flexible') : undefined
                  }
                  isSelected={kind.value === selected}
                  isTaken={taken[kind.value]}
                  onPress={() => select(kind.value)}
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
