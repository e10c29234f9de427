/*
 * Shows an offer to earn interest on cash and cross-fades to a congratulations card once the
 * interest is on. The press goes through the sending hook, which supplies the flag that swaps the
 * button for a spinner, and success is reported back through a callback that flips the state of
 * the section. If the section holds no offer, the congratulations card is shown at once, without
 * animation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showError } from '../../../../core/store/showError';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiImage } from '../../../../design/server/SduiImage';
import { Animations } from '../../../../design/widgets/animations/Animations';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import type { UiCashStrategySectionEnableOrCongratsFieldsFragment } from '../../../../graphql/generated/operations';
import { useSending } from '../../../../navigation/useSending';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { switchInterestOn } from '../../shared/switchInterestOn';
import { LearnLink } from './LearnLink';

type Section = UiCashStrategySectionEnableOrCongratsFieldsFragment;

/**
 * Both cards use the same icon type, although it is derived from congrats.
 */
type IconProps = { icon?: NonNullable<Section['congrats']>['icon']; width: number; height: number };

/**
 * The size goes both to the image as props and into its style, so the two can't differ. Without an
 * icon nothing is drawn.
 */
const CardIcon = ({ icon, ...size }: IconProps) =>
  icon && <SduiImage imageAsset={{ assetUri: icon.lightDarkAsset }} {...size} style={size} />;

/**
 * The callback keeps the switch of views in the parent, which owns both of them.
 */
type EnableProps = NonNullable<Section['enable']> & { transitionToCongrats: () => void };

const Enable = ({ icon, title, body, learn, enable, transitionToCongrats }: EnableProps) => {
  const handleUiAction = useHandleUiAction();
  const { isSending, send } = useSending();
  const action = enable?.uiAction;
  // Only the custom action ENABLE_CASH is carried out here, since it has to end in the change of
  // cards. Other actions go to the shared handler and leave the offer in place; a button without
  // an action does nothing.
  const press = () => {
    if (action?.__typename !== 'CustomUiAction' || action.customActionId !== 'ENABLE_CASH') {
      if (action) void handleUiAction(action);
      return;
    }
    // The transition waits until the interest is switched on. If that call rejects, the line after
    // it is skipped, so the offer stays and no congratulations appear; showError is handed over
    // for the failure.
    void send(async () => {
      await switchInterestOn();
      transitionToCongrats();
    }, showError);
  };
  return (
    <View>
      <CardIcon icon={icon} width={56} height={56} />
      <Spacer.V spacing={3} />
      <VelorText.SubtitleTwo color="text.primary">{title}</VelorText.SubtitleTwo>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
      <LearnLink learn={learn} />
      <Spacer.V spacing={4} />
      {enable && (isSending ? <Spinner height={48} /> : <Buttons.Alternate text={enable.text ?? ''} onPress={press} />)}
    </View>
  );
};

/**
 * Header and body are nested in one text, so the body runs on behind the header and wraps with it.
 * The no-break space between them keeps the last word of the header and the first word of the body
 * on one line.
 */
const Congrats = ({ congrats }: Pick<Section, 'congrats'>) =>
  congrats && (
    <BorderedBox style={styles.congrats}>
      <CardIcon icon={congrats.icon} width={56} height={64} />
      <VelorText.BodyTwo color="text.secondary" style={styles.text}>
        <VelorText.SubtitleTwo color="text.primary">{congrats.header}</VelorText.SubtitleTwo>
        {`\u00A0${congrats.body ?? ''}`}
      </VelorText.BodyTwo>
    </BorderedBox>
  );

/** Offers interest on cash, then shows congratulations once it is switched on. */
export const UiCashStrategySectionEnableOrCongrats = ({ section: { enable, congrats } }: { section: Section }) => {
  // Starts as false on each mount and is only ever set to true, so the cards change in one
  // direction. It lives in this component alone: after a remount, the section data decides again
  // which card comes first.
  const [isEnabled, setIsEnabled] = useState(false);
  const congratsCard = <Congrats congrats={congrats} />;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      {enable ? (
        <Animations.CrossFade.DynamicHeights
          animate={isEnabled}
          InitialView={<Enable {...enable} transitionToCongrats={() => setIsEnabled(true)} />}
          FinalView={congratsCard}
        />
      ) : (
        congratsCard
      )}
    </VelorPadded>
  );
};

/**
 * flex: 1 gives the text the width left beside the icon, so that it wraps inside the card.
 */
const styles = StyleSheet.create({
  congrats: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  text: { flex: 1 },
});
