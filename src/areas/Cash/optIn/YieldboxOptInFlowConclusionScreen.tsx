import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { StackedStrategyIcons } from '../../../design/server/StackedStrategyIcons';
import { UiColor_Fragment } from '../../../design/server/uiColor';
import { Confetti } from '../../../design/widgets/animations/Confetti';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { getFragmentData, graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { useForceGoHome } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { gotoStrategy } from '../../Strategy/shared/gotoStrategy';
import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';
import { useRequiredYieldbox } from './useRequiredYieldbox';

export const YieldboxConfirmationQuery = graphql(`
  query YieldboxOptInConfirmation($input: YieldboxOptInInput!) {
    yieldboxOptInConfirmation(input: $input) {
      icons {
        ...IconFields_Fragment
      }
      color {
        ...UiColor_Fragment
      }
      header {
        title
        subtitle
      }
      timing
    }
  }
`);

const begin = () => ({ wasSeen: false });

/** False when the page is mounted again after an unlock. */
const useFirstTime = () => {
  const [{ wasSeen }, remember] = usePageMemory(begin);
  const [isFirst] = useState(!wasSeen);
  useEffect(() => remember({ wasSeen: true }), [remember]);
  return isFirst;
};

/** Shown at once, while the other texts are loading. */
const DONE = 'Yieldbox is on';

/** Confirms that Yieldbox is on, even if the details fail to load. */
export const YieldboxOptInFlowConclusionScreen = ({ navigation }: ScreenProps<'YieldboxPromo/OptInConclusion'>) => {
  useRequiredYieldbox();
  const dispatch = useDispatch();
  const goHome = useForceGoHome();
  const accountId = navigation.getParam('accountId');
  const { data } = useQuery(YieldboxConfirmationQuery, { variables: { input: { accountId } } });
  const { icons, color, header, timing } = data?.yieldboxOptInConfirmation ?? {};
  const chip = useColor('surface.Z2');
  const isCelebrating = useFirstTime();
  const seeDetails = () =>
    void dispatch(gotoStrategy(CASH_STRATEGY, { accountId, previewOnly: false, onBackPress: goHome }, { push: true }));
  return (
    <PageContainer name="YieldboxPromo/OptInConclusionScreen">
      <Templates.Basic>
        <TemplateElements.Body style={styles.body}>
          <StackedStrategyIcons
            icons={icons ?? []}
            variant="large"
            containerSize={120}
            iconBackgroundColor={getFragmentData(UiColor_Fragment, color)}
          />
          <Spacer.V spacing={6} />
          <VelorText.Heading1 centered>{header?.title ?? DONE}</VelorText.Heading1>
          <Spacer.V spacing={2} />
          <VelorText.BodyOne centered color="text.secondary">
            {header?.subtitle}
          </VelorText.BodyOne>
          {timing ? (
            <View style={[styles.chip, { backgroundColor: chip }]}>
              <VelorText.Caption centered>{timing}</VelorText.Caption>
            </View>
          ) : null}
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Buttons.Primary active text="See Details" onPress={seeDetails} />
          <Buttons.Tertiary text="Close" onPress={goHome} />
        </TemplateElements.Footer>
      </Templates.Basic>
      {isCelebrating && <Confetti />}
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center' },
  chip: { marginTop: 20, paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
});
