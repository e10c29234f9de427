/*
 * Builds a scrolling screen from content passed in as props, with a title bar above and a deposit
 * button below. The body runs from the title and info text through one summary section to a list
 * of strategy cards, and a section whose content is missing is left out. Scroll and layout events
 * of the body go into a hook, whose result tells the bar whether to hide its own copy of the
 * title.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { useGoBack } from '../../../navigation/hooks';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { useIsMidFundingFlow } from '../../Funding/shared/useIsMidFundingFlow';
import { TitleBar } from '../widgets/TitleBar';
import { useTitleVisibility } from '../widgets/useTitleVisibility';
import { StrategyCard } from './card/StrategyCard';
import FeeSummarySection from './FeeSummarySection';
import { PlatformFeeSection } from './PlatformFeeSection';
import { StrategyExpensesHeader } from './StrategyExpensesSection';
import type { FeesScheduleContent } from './types';

/**
 * Shows one section at most. When both are present the fee summary wins and the platform fee
 * section is not rendered.
 */
const Summary = ({
  feeSummarySection,
  platformFeeSection,
}: Pick<FeesScheduleContent, 'feeSummarySection' | 'platformFeeSection'>) => {
  // Returning here also drops the spacer below, so a page without either section gets no extra
  // gap. It also makes the non-null assertion on the platform fee hold: once past this line, a
  // missing summary means the platform fee exists.
  if (!feeSummarySection && !platformFeeSection) return null;
  return (
    <>
      {feeSummarySection ? (
        <FeeSummarySection {...feeSummarySection} />
      ) : (
        <PlatformFeeSection {...platformFeeSection!} />
      )}
      <Spacer.V spacing={8} />
    </>
  );
};

/**
 * Takes the list out and passes the remaining fields on as the header's props. A missing list
 * still shows the header, with no cards under it. The index in the key keeps two strategies of the
 * same name apart.
 */
const Strategies = ({ strategies, ...header }: NonNullable<FeesScheduleContent['strategiesExpensesSection']>) => (
  <>
    <StrategyExpensesHeader {...header} />
    <Spacer.V spacing={3} />
    <View style={styles.cards}>
      {strategies?.map((strategy, index) => (
        <StrategyCard key={`${index} ${strategy.strategyName}`} {...strategy} />
      ))}
    </View>
  </>
);

const DepositFooter = () => {
  const dispatch = useDispatch();
  return (
    <View style={styles.footer}>
      <VDLButton variant="primary" text="Make a Deposit" onPress={() => dispatch(goto('Add'))} />
    </View>
  );
};

/** All fees of an account, or of an investment that is planned. */
export const FeesSchedulePage = ({
  title,
  info,
  appBarCta,
  feeSummarySection,
  platformFeeSection,
  strategiesExpensesSection,
  onBack,
}: FeesScheduleContent & { onBack?: () => void }) => {
  // Used only when the caller passes no onBack. The hook runs in either case, because hooks must
  // be called on every render.
  const goBack = useGoBack();
  const handle = useHandleUiAction();
  const isMidFundingFlow = useIsMidFundingFlow();
  // These three belong together: the layout handler sits on the heading inside the scroll view,
  // the scroll handler on the scroll view itself, and the flag they lead to goes to the bar.
  const { hideTitle, onTitleLayout, onScroll } = useTitleVisibility();
  return (
    <PageContainer name="FeeExplainer/FeesSchedule">
      <VelorBackground>
        <TitleBar
          title={title}
          hideTitle={hideTitle}
          onClose={onBack ?? goBack}
          right={
            appBarCta && (
              <Buttons.Text text={appBarCta.label ?? ''} hitSlop={12} onPress={() => void handle(appBarCta.action)} />
            )
          }
        />
        <ScrollView
          showsVerticalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
          style={styles.scroll}
        >
          <View onLayout={onTitleLayout} style={styles.title}>
            <VelorText.Heading2>{title}</VelorText.Heading2>
          </View>
          <View style={styles.info}>
            {Boolean(info) && <VelorText.BodyOne color="text.secondary">{info}</VelorText.BodyOne>}
          </View>
          <Summary feeSummarySection={feeSummarySection} platformFeeSection={platformFeeSection} />
          {strategiesExpensesSection && <Strategies {...strategiesExpensesSection} />}
          <Spacer.V spacing={6} />
        </ScrollView>
        {!isMidFundingFlow && <DepositFooter />}
      </VelorBackground>
    </PageContainer>
  );
};

/**
 * The flex on the scroll view gives it the height left over, which keeps the footer in place below
 * it. The info box is rendered even without a text, so its padding still leaves 8 + 28 = 36
 * between the heading and the next section.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  title: { paddingHorizontal: 20, paddingTop: 8 },
  info: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 28 },
  cards: { paddingHorizontal: 20, gap: 16 },
  footer: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 16 },
});
