import { useState } from 'react';

import { getThisYear } from '../../../core/format/newYorkDay';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { useGoBack } from '../../../navigation/hooks';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';

const getYears = () => {
  const thisYear = getThisYear();
  return [thisYear - 1, thisYear];
};

/** Opens above the page that asks for the year, and returns to it. */
export const ContributionYear = () => {
  const { setState } = useFundingFlowContext();
  const goBack = useGoBack();
  const [years] = useState(getYears);
  const choose = (contributionYear: number) => {
    setState({ ira: { contributionYear } });
    goBack();
  };
  return (
    <QuestionPage
      question="What year are you contributing IRA funds for?"
      answers={years.map((year) => ({ value: year, props: { title: String(year) } }))}
      onAnswered={choose}
    />
  );
};
