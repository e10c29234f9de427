import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { numberFormat } from '../../../core/format/numberFormat';
import {
  CASH_APY_ANNOUNCEMENT_VIDEO_SQUARE_URL,
  CASH_APY_DISCLOSURES_URL,
  CASH_APY_TERMS_URL,
} from '../../../core/links';
import { DynamicIcons } from '../../../design/foundations/icons/DynamicIcons';
import { Drawing } from '../../../design/foundations/icons/Glyph';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { usePictureHeight } from '../../../design/foundations/layout/usePictureHeight';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Divider } from '../../../design/widgets/basics/Divider';
import { FocusableHeading, type useHeadingFocus } from '../../../design/widgets/basics/FocusableHeading';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ControlledVideo } from '../../VideoTour/shared/players/ControlledVideo';

const GUTTERS = 40;

type Maybe<Value> = Value | null | undefined;

/** Without rounding, as the service sends it. */
const apyOf = (percent: Maybe<number>) => `${percent ?? 0}% APY`;
const moneyOf = (dollars: Maybe<number>) => numberFormat.formatAsPrettyDollars(dollars ?? 0, 0);

type StepFooterProps = { text: string; onPress: () => void; otherText: string; onOther: () => void };

/** Buttons of a step. They stay visible while the content scrolls. */
export const StepFooter = ({ text, onPress, otherText, onOther }: StepFooterProps) => (
  <View style={styles.foot}>
    <Buttons.Primary active text={text} onPress={onPress} />
    <Buttons.Tertiary text={otherText} onPress={onOther} />
  </View>
);

type StepProps = { headingRef: ReturnType<typeof useHeadingFocus> };

type IntroProps = StepProps & { maxApyOffered: Maybe<number>; onExit: () => void };

export const Intro = ({ headingRef, maxApyOffered, onExit }: IntroProps) => (
  <View>
    <AppBar.CloseRow onClosePress={onExit} />
    <View style={[styles.video, { height: usePictureHeight(useWindowDimensions().width - GUTTERS) }]}>
      <ControlledVideo
        videoUrl={CASH_APY_ANNOUNCEMENT_VIDEO_SQUARE_URL}
        autoPlay={false}
        hideSeekSlider
        hideTimer
        clickAnywhereToPlayPause
      />
    </View>
    <Spacer.V spacing={6} />
    <VelorText.SubtitleOne color="accent.core">New</VelorText.SubtitleOne>
    <Spacer.V spacing={1} />
    <FocusableHeading ref={headingRef}>
      <VelorText.Heading1 role="none">{`Earn up to ${apyOf(maxApyOffered)} on your cash.`}</VelorText.Heading1>
    </FocusableHeading>
    <Spacer.V spacing={2} />
    <VelorText.BodyOne color="text.secondary">
      Velor is here to provide a top notch investing experience. That includes powering idle cash.
    </VelorText.BodyOne>
  </View>
);

type PointProps = {
  Icon: ComponentType<{ width?: number; height?: number; color?: string }>;
  title: string;
  text: string;
};

const Point = ({ Icon, title, text }: PointProps) => (
  <View style={styles.point}>
    <View style={styles.icon}>
      <Icon width={24} height={24} color={useColor('icon.primary')} />
    </View>
    <View style={styles.words}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo color="text.secondary">{text}</VelorText.BodyTwo>
    </View>
  </View>
);

type BreakdownProps = StepProps & {
  minApyOffered: Maybe<number>;
  maxApyOffered: Maybe<number>;
  maxCashThatWillEarnMaxApy: Maybe<number>;
  amountRequiredInStrategiesToMaxApy: Maybe<number>;
  isOptedIn: boolean;
  onBack: () => void;
};

export const Breakdown = ({
  headingRef,
  minApyOffered,
  maxApyOffered,
  maxCashThatWillEarnMaxApy,
  amountRequiredInStrategiesToMaxApy,
  isOptedIn,
  onBack,
}: BreakdownProps) => {
  const min = apyOf(minApyOffered);
  const max = apyOf(maxApyOffered);
  return (
    <View>
      <AppBar.BackRow onBackPress={onBack} />
      <FocusableHeading ref={headingRef}>
        <VelorText.Heading2 role="none">How Velor Cash Works</VelorText.Heading2>
      </FocusableHeading>
      <Spacer.V spacing={2} />
      <VelorText.BodyOne color="text.secondary">
        {isOptedIn
          ? 'Any cash you are currently holding has begun accruing interest at no cost to you!'
          : 'First enable Velor Cash in order to immediately start earning interest on your univested cash.'}
      </VelorText.BodyOne>
      <Divider verticalSpacing={5} />
      <View style={styles.points}>
        <Point
          Icon={DynamicIcons.RepeatArrowCircle}
          title={`Automatically earn ${min}`}
          text={`All cash immediately begins earning interest at ${min}.`}
        />
        <Point
          Icon={DynamicIcons.UpArrowInCircle}
          title={`Unlock ${max}`}
          text={`Invest ${moneyOf(amountRequiredInStrategiesToMaxApy)} into Velor strategies and your cash earns ${max} on up to ${moneyOf(maxCashThatWillEarnMaxApy)} in cash. Cash includes your Velor Cash and cash in Velor Strategies.`}
        />
        <Point
          Icon={DynamicIcons.DotGridOffset}
          title="Get paid out monthly"
          text="Your earned interest will automatically be deposited into your account once a month."
        />
      </View>
    </View>
  );
};

/** Terms that the user accepts with the button above. */
export const Agreements = ({ isOptedIn }: { isOptedIn: boolean }) => (
  <>
    <VelorText.Caption centered>
      <VelorLink title="View Disclosures" href={CASH_APY_DISCLOSURES_URL} />
    </VelorText.Caption>
    {!isOptedIn && (
      <>
        <Spacer.V spacing={3} />
        <VelorText.Caption centered>
          {'By enabling you agree to the '}
          <VelorLink title="Terms and Conditions" href={CASH_APY_TERMS_URL} />
          {'\nand '}
          <VelorLink title="Disclosures" href={CASH_APY_DISCLOSURES_URL} />
          {' for all accounts'}
        </VelorText.Caption>
      </>
    )}
    <Spacer.V spacing={4} />
  </>
);

const EnabledMark = () => {
  const disc = useColor('surface.Z2');
  const mark = useColor('accent.core');
  return (
    <Drawing width={212} height={212} viewBox="0 0 212 212">
      <Circle cx={106} cy={106} r={106} fill={disc} />
      <Circle cx={106} cy={106} r={70} fill="none" stroke={mark} strokeWidth={3} />
      <Path
        d="M76 108l21 21 40-44"
        fill="none"
        stroke={mark}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Drawing>
  );
};

export const Enabled = ({ headingRef, onBack }: StepProps & { onBack: () => void }) => (
  <>
    <AppBar.BackRow onBackPress={onBack} />
    <View style={styles.enabled}>
      <EnabledMark />
      <Spacer.V spacing={8} />
      <FocusableHeading ref={headingRef}>
        <VelorText.Heading2 centered role="none">
          Velor Cash Enabled!
        </VelorText.Heading2>
      </FocusableHeading>
      <Spacer.V spacing={2} />
      <VelorText.BodyOne centered color="text.secondary">
        Going forward, all cash will earn interest across all your strategies, cash, and accounts.
      </VelorText.BodyOne>
    </View>
  </>
);

const styles = StyleSheet.create({
  video: { width: '100%', borderRadius: 16, overflow: 'hidden' },
  foot: { paddingTop: 12, paddingBottom: 8 },
  points: { gap: 24 },
  point: { flexDirection: 'row' },
  icon: { width: 24, height: 24, marginRight: 16, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  enabled: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
