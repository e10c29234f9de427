import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { screen, trackEvent } from '../../../../core/analytics/facade';
import { back } from '../../../../core/navigation/commands';
import { generalAccountIdSelector } from '../../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { BackButton } from '../../../../design/widgets/buttons/BackButton';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../../design/widgets/page/templates';
import { useVelorFutureQuery } from '../../../../graphql/generated/operations';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { formatProjected } from './chart/Label';
import { WealthCalculatorChart } from './chart/WealthCalculatorChart';
import { FadingScrollView } from './FadingScrollView';
import { useProjections } from './useProjections';
import { useUntilAnswered } from './useUntilAnswered';
import { VelorFutureChecklist } from './VelorFutureChecklist';

const Heading = ({ value, age }: { value?: number; age?: number }) => (
  <>
    <VelorText.Heading2>Your portfolio could be worth</VelorText.Heading2>
    {value === undefined ? (
      <VelorText.Heading2>$---.--</VelorText.Heading2>
    ) : (
      <VelorText.Heading2>
        <VelorText.Heading2 role="none" color="icon.accent">
          {formatProjected(value)}
        </VelorText.Heading2>
        {` by age ${age}.`}
      </VelorText.Heading2>
    )}
  </>
);

/** Page with the projected value of the portfolio at a chosen age, and the levers that raise it. */
export const VelorFuture = ({ navigation }: ScreenProps<'VelorFuture'>) => {
  const dispatch = useDispatch();
  const accountId = useSelector(generalAccountIdSelector) ?? '';
  // Kept in the route parameters, which survive the lock.
  const { getParam, setParams } = navigation;
  const inputs = { M: getParam('M'), P: getParam('P'), r: getParam('r') };
  const [idealPortfolioValue, setIdealPortfolioValue] = useState<number>();
  const [age, setAge] = useState<number>();
  const query = useVelorFutureQuery({ variables: { accountId }, fetchPolicy: 'cache-and-network' });
  useUntilAnswered(query);
  const { ideal, current } = useProjections(accountId, inputs);
  // Leaves room for the inputs of the open lever and its button.
  const chartHeight = Math.min(Math.max(useWindowDimensions().height - 652, 180), 320);
  const panelColor = useColor('surface.background');
  const future = query.data?.velorFuture;

  const items = future?.checklist?.items;
  useEffect(() => {
    const completedFutureActions = items?.filter(({ completed }) => completed).map(({ id }) => id) ?? [];
    void dispatch(screen('WealthPortfolioFuture'));
    void dispatch(trackEvent('viewed-wealth-portfolio-future-screen', { completedFutureActions }));
  }, [dispatch, items]);

  return (
    <PageContainer name="VelorFuture">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <Row.SpaceBetween style={styles.titleRow}>
            <BackButton onPress={() => dispatch(back())} />
            <VelorText.SubtitleOne role="heading" centered>
              {future?.header}
            </VelorText.SubtitleOne>
            <View style={styles.besideTitle} />
          </Row.SpaceBetween>
        </TemplateElements.Header>
        {future && (
          <FadingScrollView>
            <View style={styles.projection}>
              <Heading value={idealPortfolioValue} age={age} />
              <Spacer.V spacing={19} />
              <WealthCalculatorChart
                height={chartHeight}
                ideal={ideal}
                current={current}
                label={future.chart?.label}
                currentAge={future.chart?.currentAge ?? 0}
                timeSliderPrefix={future.chart?.timeSliderPrefix ?? 'Age '}
                setAge={setAge}
                setIdealPortfolioValue={setIdealPortfolioValue}
              />
              <Spacer.V spacing={8} />
            </View>
            <View style={[styles.panel, { backgroundColor: panelColor }]}>
              <Spacer.V spacing={6} />
              <VelorPadded useFlex={false}>
                <VelorFutureChecklist
                  velorFutureData={future}
                  selectedLever={getParam('lever')}
                  setSelectedLever={(lever) => setParams({ lever })}
                  M={inputs.M}
                  setM={(M) => setParams({ M })}
                  setP={(P) => setParams({ P })}
                  setR={(r) => setParams({ r })}
                />
              </VelorPadded>
            </View>
          </FadingScrollView>
        )}
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  titleRow: { minHeight: 44 },
  besideTitle: { width: 44 },
  projection: { padding: 20, paddingBottom: 12 },
  panel: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    marginHorizontal: 2,
    borderRadius: 20,
    boxShadow: '0 -15px 20px -10px rgba(0, 0, 0, 0.12)',
  },
});
