/*
 * Shows the questions and answers about fees as a page, with a spinner before the first content
 * and an error page with a retry when there is none. The texts come from the fee explainer
 * content, whose body is checked before anything of it is rendered.
 */
import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { List } from '../../../design/widgets/list/List';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { UiFeeExplainerScreenId } from '../../../graphql/generated/schema';
import { FaqQuestion } from '../shared/FaqQuestion';
import { isFeesFaqScreenContent, readBody } from './bodies';
import { DisclaimerNode, InfoNode, Nodes } from './nodes';
import { useFeeExplainerScreenContent } from './useFeeExplainerScreenContent';

/** Questions that people have about fees. */
export const FeesFaq = () => {
  // No account is passed, unlike in VelorFees, so the request follows the account switcher even
  // inside a funding flow.
  const { content, loading, refetch } = useFeeExplainerScreenContent(UiFeeExplainerScreenId.FeeExplainerFAQ);
  const body = readBody(content?.body, isFeesFaqScreenContent);
  if (!content && loading) return <LoadingComponent />;
  // A body of the wrong shape ends here too, just like a failed request.
  if (!content || !body) return <ErrorSimplePage retry={refetch} />;

  const { title, subtitle } = content;
  const { intro, questions, disclaimer } = body;
  // An intro takes the place of the subtitle; the two are never shown together. The position in
  // each key keeps two questions with the same text apart.
  return (
    <SimplePage
      title={title}
      subtitle={
        intro ? (
          <View>
            <Nodes nodes={intro} Node={InfoNode} />
          </View>
        ) : (
          Boolean(subtitle) && <VelorText.BodyOne>{subtitle}</VelorText.BodyOne>
        )
      }
      Body={
        <>
          <List>
            {questions.map((question, index) => (
              <FaqQuestion key={`${index} ${question.question}`} {...question} />
            ))}
          </List>
          {disclaimer && (
            <>
              <Spacer.V spacing={4} />
              <Nodes nodes={disclaimer} Node={DisclaimerNode} spacing={2} />
            </>
          )}
        </>
      }
    />
  );
};
