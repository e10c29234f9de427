import { useCallback, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { splitAmount } from '../../../core/format/splitAmount';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { SduiImageBackground } from '../../../design/server/SduiImage';
import { type ByMode, getColorProps } from '../../../design/server/uiColor';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import { NavHeader } from '../../../design/widgets/page/NavHeader';
import { useDistributionAnnouncementModalContentQuery } from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { isIncomeAnnouncementModal } from '../shared/featureAnnouncement';
import { FullScreenLoadingModal } from '../shared/FullScreenLoadingModal';
import { useAnnouncementExit } from './useAnnouncementExit';

type AmountProps = { amount: number; theme?: ByMode<string> | null };

const Amount = ({ amount, theme }: AmountProps) => {
  const { mode } = useTheme();
  const color = theme ? getColorProps(theme, mode) : undefined;
  const { dollars, cents } = splitAmount(amount);
  return (
    <VelorText.MoneyOne centered overrideColor={color}>
      {dollars}
      <VelorText.MoneyDisplayCents_DEPRECATED
        overrideColor={color}
      >{`.${cents}`}</VelorText.MoneyDisplayCents_DEPRECATED>
    </VelorText.MoneyOne>
  );
};

/** Announces a payout of a strategy. */
export const DistributionAnnouncementModal = ({ onExit }: { onExit: () => void }) => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const { width, height } = useWindowDimensions();
  // The image has the proportions of a phone, so tablets must crop it to fill the page.
  const isTablet = width > height * 0.6;
  const accountId = useSelector(generalAccountIdSelector) ?? '';
  const { data, loading } = useDistributionAnnouncementModalContentQuery({
    variables: { accountId },
    skip: !accountId,
    // Never cached, so that an earlier payment isn't announced again.
    fetchPolicy: 'network-only',
  });
  const content = data?.distributionModalContent;
  const strategyKey = content?.strategyKey ?? null;
  const amount = content?.distributionAmount ?? null;

  const hasData = Boolean(data);
  const trackExit = useCallback(() => {
    if (hasData) void dispatch(trackEvent('income-announcement-modal-closed', { strategyKey, amount }));
  }, [dispatch, hasData, strategyKey, amount]);
  const exit = useAnnouncementExit(isIncomeAnnouncementModal, { onExit, trackExit });

  useEffect(() => {
    if (hasData) void dispatch(trackEvent('income-announcement-modal-triggered', { strategyKey, amount }));
  }, [dispatch, hasData, strategyKey, amount]);
  const isMissing = !content && !loading;
  useEffect(() => {
    if (isMissing) exit();
  }, [isMissing, exit]);

  if (!content) return <FullScreenLoadingModal handleExit={exit} />;
  const goToStrategy = () => {
    void dispatch(trackEvent('income-announcement-go-to-strategy', { strategyKey }));
    exit();
    handleUiAction(content.ctaAction);
  };
  return (
    <BasicModal
      ViewBody={
        <VelorBackground>
          <SduiImageBackground imageAsset={content.backgroundImageAsset} resizeMode={isTablet ? 'cover' : 'contain'}>
            <VelorPadded horizontalOnly>
              <Spacer.V spacing={2} />
              <NavHeader HeaderLeft={<NavHeader.CloseButton onPress={exit} />} />
              <View style={styles.message}>
                <VelorText.SubtitleOne centered>{content.distributionEyebrowString}</VelorText.SubtitleOne>
                <Spacer.V spacing={2} />
                <Amount amount={amount ?? 0} theme={content.theme} />
                <Spacer.V spacing={4} />
                <VelorText.Heading2 centered>{content.distributionHeadline}</VelorText.Heading2>
                <Spacer.V spacing={2} />
                <VelorText.BodyOne centered>{content.distributionSubtitle}</VelorText.BodyOne>
              </View>
              <View style={styles.buttons}>
                <VDLButton variant="secondary" text="Close" onPress={exit} />
                <Spacer.V spacing={6} />
                <PressableOpacityV2 hitSlop={10} onPress={goToStrategy}>
                  <VelorText.Button color="text.primary">{content.ctaText}</VelorText.Button>
                </PressableOpacityV2>
              </View>
            </VelorPadded>
          </SduiImageBackground>
        </VelorBackground>
      }
    />
  );
};

const styles = StyleSheet.create({
  message: { flexGrow: 7, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexGrow: 3, alignItems: 'center', justifyContent: 'center' },
});
