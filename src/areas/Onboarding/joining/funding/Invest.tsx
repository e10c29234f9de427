import { trackEvent } from '../../../../core/analytics/facade';
import { useDispatch } from '../../../../core/store/hooks';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../../design/widgets/page/templates';
import { useALaCarteUiQuery, useRecommendationQuery } from '../../../../graphql/generated/operations';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { FundingFlowVelorMenu } from '../../../Funding/shared/FundingFlowVelorMenu';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { usePreferenceForkOptions } from '../../../Funding/shared/usePreferenceForkOptions';
import { useMenu } from '../../../Offerings/shared/useMenu';

const OtherWays = () => {
  const dispatch = useDispatch();
  const choose = (investingPreference: ReturnType<typeof usePreferenceForkOptions>[number]['value']) => {
    void dispatch(trackEvent(`${investingPreference}-option--tap`));

    void dispatch(
      openFundingFlow('default-funding-flow', {
        investingPreference,
        destinationType: 'custom',
        destinations: [],
        amount: 0,
      }),
    );
  };
  return (
    <List>
      {usePreferenceForkOptions().map(({ value, title, subtitle, icon }) => (
        <ListItem.Text key={value} left={icon} title={title} subtitle={subtitle} onPress={() => choose(value)} />
      ))}
    </List>
  );
};

/** Offers the most popular start and two alternatives. */
export const Invest = ({ navigation }: ScreenProps<'OnboardingInvest'>) => {
  const menu = useMenu();
  const variables = { accountId: navigation.getParam('accountId') ?? '' };
  // Preload the data of the next pages.
  useALaCarteUiQuery({ variables });
  useRecommendationQuery({ variables });
  return (
    <PageContainer name="OnboardingInvest">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Invest" />
        <TemplateElements.Body>
          <Spacer.V spacing={6} />
          {menu && (
            <>
              <VelorText.SubtitleOne>Popular Investments</VelorText.SubtitleOne>
              <Spacer.V spacing={4} />
              <FundingFlowVelorMenu velorMenuFundingFlowFragment={menu} />
              <Spacer.V spacing={6} />
            </>
          )}
          <VelorText.SubtitleOne>Other Ways To Invest</VelorText.SubtitleOne>
          <Spacer.V spacing={2} />
          <OtherWays />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};
