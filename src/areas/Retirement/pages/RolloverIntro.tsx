import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { useRetirementRolloverQuery } from '../../../graphql/generated/operations';
import { FlowStepType } from '../../../graphql/generated/schema';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { InnerBodySection } from '../sections/InnerBodySection';
import { RolloverFailed, RolloverLoading, RolloverShell } from './RolloverShell';

const QuizBox = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const begin = () => {
    void track('retirement-rollover--button-tap', { componentId: 'RolloverRecommendationSurvey--entry-point' });
    dispatch(goto('FundingV3/IRA/RolloverRecommendationSurveyIntro'));
  };
  return (
    <BorderedBox style={styles.quiz}>
      <VelorText.SubtitleOne>Unsure about a rollover?</VelorText.SubtitleOne>
      <VelorText.BodyTwo color="text.secondary">
        If you’re unsure about this rollover, we’re happy to{' '}
        <VelorUnderline onPress={begin}>give you a recommendation.</VelorUnderline>
      </VelorText.BodyTwo>
    </BorderedBox>
  );
};

/** Introduction to the steps of a rollover. */
export const RolloverIntro = ({ navigation }: ScreenProps<'FundingV3/IRA/RolloverIntro'>) => {
  const handleUiAction = useHandleUiAction();
  const { data, loading, refetch } = useRetirementRolloverQuery({
    variables: {
      accountId: navigation.getParam('accountId') ?? '',
      flowStep: FlowStepType.RolloverIntro,
      retirementType: navigation.getParam('retirementType'),
      input: { rolloverAccountInfo: navigation.getParam('rolloverAccountInfo') },
    },
  });
  const page = data?.retirementRollover;
  if (!page) {
    return loading ? (
      <RolloverLoading name="Rollover Loading" />
    ) : (
      <RolloverFailed name="Rollover Error" retry={refetch} />
    );
  }
  const { primaryCta, secondaryCta } = page;
  return (
    <RolloverShell name="Rollover Base" page={page}>
      <InnerBodySection bodySection={page.bodySection?.filter(({ __typename }) => __typename === 'CalloutsGrid')} />
      <Spacer.V spacing={6} />
      <QuizBox />
      <Spacer.V spacing={8} />
      {primaryCta && (
        <VDLButton
          variant="primary"
          text={primaryCta.text ?? ''}
          onPress={() => void handleUiAction(primaryCta.action)}
        />
      )}
      <Spacer.V spacing={2} />
      {secondaryCta && (
        <VDLButton
          variant="tertiary"
          text={secondaryCta.text ?? ''}
          onPress={() => void handleUiAction(secondaryCta.action)}
        />
      )}
    </RolloverShell>
  );
};

const styles = StyleSheet.create({ quiz: { padding: 16, gap: 4 } });
