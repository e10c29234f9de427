import { StyleSheet } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import type { FundingIraState } from '../../Funding/shared/fundingState';
import { getRolloverIRAName } from '../../Funding/shared/fundingUtils';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';
import { getValidAnswers } from '../answers';
import { Paragraphs, RolloverEmail } from './texts';

const nameOf = (ira: FundingIraState = {}) => {
  const { rolloverType, retirementType, indirectMethod } = getValidAnswers(ira);
  if (!rolloverType || !retirementType) return '401(k)';
  const way = indirectMethod === 'wire' ? 'indirect' : 'direct';
  return `${way} ${getRolloverIRAName({ rolloverType, retirementType })}`;
};

export const RolloverSuccess = () => {
  const { state, exit } = useFundingFlowContext();
  return (
    <PageContainer name="FundingV3/IRA/Success">
      <Templates.Basic>
        <TemplateElements.Body flex={1} style={styles.body}>
          <VelorText.Heading2>Check your email for rollover instructions.</VelorText.Heading2>
          <Spacer.V spacing={6} />
          <Paragraphs>
            {[
              `Final instructions for your ${nameOf(state.ira)} rollover should be in your email inbox shortly. If not, please check your spam folder.`,
              'We look forward to getting your retirement savings compounding at Velor!',
              <>
                If you have any questions, our Velor Concierge is available at <RolloverEmail />.
              </>,
            ]}
          </Paragraphs>
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Buttons.Primary active text="Explore Velor" onPress={exit} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ body: { justifyContent: 'center', paddingVertical: 40 } });
