/*
 * Shows a strategy's questions in one of two forms. After the first load, a feature flag and a
 * non-empty query result lead to the answered threads; otherwise the questions that came with the
 * section appear as accordions. A failed query without data therefore ends in the accordions too.
 * The strategy key for the query comes from the screen's context, not from the section.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { ENABLE_MIVO_FAQ_ON_STRATEGY_SCREEN } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AccordionV2 } from '../../../design/widgets/basics/AccordionV2';
import { Disclosures } from '../../../design/widgets/basics/Disclosures';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import {
  type UiStrategySectionFaqListFieldsFragment,
  useAskVelorStrategyFaqsQuery,
} from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { Defined } from '../../../utils/filters';
import { AskVelorList } from '../../Content/shared/questions/AskVelorList';
import { type AskVelorThread, toAskVelorThread } from '../../Content/shared/questions/askVelorThread';
import { ASK_VELOR_DISCLOSURES } from '../../Content/shared/questions/disclosures.data';
import SectionTitleRow from '../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';
import { UiStrategyFaqQuestionFooterComponent } from '../shared/UiStrategyFaqQuestionFooterComponent';

type Section = UiStrategySectionFaqListFieldsFragment;
/**
 * Both forms receive the whole section: the accordions read its title and questions, the answered
 * threads its disclaimer, view-all action and footer.
 */
type Given = { section: Section };

/** Expandable questions from the service. */
const FallbackFAQListComponent = ({ section: { title, questions } }: Given) => (
  <>
    <SectionTitleRow title={title} />
    <VelorPadded horizontalOnly useFlex={false}>
      {(questions ?? []).filter(Defined).map(({ question, answer }, index) => (
        <Fragment key={question}>
          {index > 0 && <Spacer.V spacing={0.25} variant="divider" />}
          <AccordionV2 headerVerticalPadding={12} Header={() => <VelorText.BodyOne>{question}</VelorText.BodyOne>}>
            <VelorText.BodyTwo color="text.secondary" style={styles.answer}>
              {answer}
            </VelorText.BodyTwo>
          </AccordionV2>
        </Fragment>
      ))}
    </VelorPadded>
  </>
);

/** Questions of investors, answered by the strategy's managers. */
const AnsweredQuestions = ({ section, threads }: Given & { threads: AskVelorThread[] }) => {
  // Needed for the view-all button only; the list and the footer are not given this handler.
  const handle = useHandleUiAction();
  const { disclaimer, viewAllAction, footer } = section;
  // Does nothing when viewAllAction carries no uiAction.
  const viewAll = () => viewAllAction?.uiAction && void handle(viewAllAction.uiAction);
  return (
    <>
      {disclaimer ? (
        <VelorText.Caption color="text.tertiary" style={styles.disclaimer}>
          {disclaimer}
        </VelorText.Caption>
      ) : null}
      <AskVelorList takes={threads} variant="faq" showListFooter={false} />
      <VelorPadded useFlex={false}>
        <Spacer.V spacing={2.5} />
        <View style={styles.centred}>
          {viewAllAction && (
            <>
              <Buttons.Text text={viewAllAction.text ?? ''} onPress={viewAll} />
              <Spacer.V spacing={7} />
            </>
          )}
          <UiStrategyFaqQuestionFooterComponent footer={footer} />
        </View>
        <Spacer.V spacing={6} />
        <Disclosures buttonText="View Disclosures" useLinkStyle overrideDisclosure={ASK_VELOR_DISCLOSURES} />
      </VelorPadded>
    </>
  );
};

/**
 * The context, the flag and the query are all read before the first return, so the hooks keep
 * their order whichever form is shown.
 */
export const UiStrategySectionFaqList = ({ section }: Given) => {
  const { strategyKey } = useStrategyScreenContext();
  const isAllowed = useFeatureFlag(ENABLE_MIVO_FAQ_ON_STRATEGY_SCREEN, false);
  const { data, loading } = useAskVelorStrategyFaqsQuery({ variables: { strategyKey } });
  // Testing data as well keeps the questions on screen during a later load, instead of replacing
  // them with the spinner.
  if (loading && !data) return <Spinner height={200} />;
  const strategyFaqs = data?.AskVelorAnything?.strategyFAQs;
  // Missing data, a null list and an empty list all take this path, since the optional chain gives
  // undefined and a length of 0 is falsy.
  if (!isAllowed || !strategyFaqs?.length) return <FallbackFAQListComponent section={section} />;
  // Entries for which the conversion yields no thread are dropped after the map, so the list
  // component receives only defined ones.
  return <AnsweredQuestions section={section} threads={strategyFaqs.map(toAskVelorThread).filter(Defined)} />;
};

/**
 * The disclaimer has its own side padding because it is rendered outside VelorPadded.
 */
const styles = StyleSheet.create({
  answer: { paddingBottom: 12 },
  disclaimer: { paddingHorizontal: 20, paddingBottom: 20 },
  centred: { alignItems: 'center' },
});
