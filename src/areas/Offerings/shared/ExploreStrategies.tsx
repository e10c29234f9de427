import { Fragment } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useDispatch } from '../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { NavHeader } from '../../../design/widgets/page/NavHeader';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements } from '../../../design/widgets/page/templates';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { type PickerStrategy, strategyPickerStyles } from '../../Funding/shared/strategyPicker';
import { continueOnboardV2 } from '../../Onboarding/shared/continueOnboardV2';
import { gotoStrategy } from '../../Strategy/shared/gotoStrategy';
import { getFunctionParam } from './functionParam';
import { type StrategyGroupingInfo, useStrategyGroupingInfo } from './strategyGroupingInfo';
import { StrategyIcon } from './StrategyIcon';

const StrategyLine = ({ strategy }: { strategy: PickerStrategy }) => {
  const { strategyKey, name, subtitle } = strategy;
  const dispatch = useDispatch();
  return (
    <PressableOpacityV2
      role="button"
      aria-label={name}
      onPress={() => dispatch(gotoStrategy(strategyKey, {}, { push: true }))}
      style={strategyPickerStyles.strategyRow}
    >
      <StrategyIcon strategy={strategy} />
      <View style={strategyPickerStyles.strategyTitleSubtitle}>
        <VelorText.SubtitleTwo color="text.primary" numberOfLines={1}>
          {name}
        </VelorText.SubtitleTwo>
        {subtitle ? (
          <VelorText.Caption color="text.tertiary" numberOfLines={1}>
            {subtitle}
          </VelorText.Caption>
        ) : null}
      </View>
    </PressableOpacityV2>
  );
};

const Grouping = ({ grouping: { name, strategies } }: { grouping: StrategyGroupingInfo }) => (
  <>
    <VelorText.Caption role="heading">{name.toUpperCase()}</VelorText.Caption>
    <Spacer.V spacing={3} />
    {strategies.map((strategy) => (
      <Fragment key={strategy.strategyKey}>
        <StrategyLine strategy={strategy} />
        <Spacer.V spacing={5} />
      </Fragment>
    ))}
    <Divider verticalSpacing={2} />
  </>
);

/** All strategies by group, for new investors without an account. */
export const ExploreStrategies = ({ navigation }: ScreenProps<'ExploreStrategies'>) => {
  const dispatch = useDispatch();
  const goBack = useGoBack();
  const groupings = useStrategyGroupingInfo();
  const onTapClick = getFunctionParam(navigation.getParam('onTapClick'));
  const backgroundColor = useColor('surface.background');
  return (
    <PageContainer name="ExploreStrategies">
      <SafeAreaView style={{ flex: 1, backgroundColor }}>
        <TemplateElements.Header appBarType="none">
          <NavHeader HeaderLeft={<BackButton onPress={() => goBack()} />} />
          <Spacer.V spacing={7} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <VelorText.SubtitleOne role="heading">Explore our Strategies</VelorText.SubtitleOne>
          <Spacer.V spacing={4} />
          <VelorText.BodyTwo color="text.secondary">You’ll be able to invest later.</VelorText.BodyTwo>
          <Spacer.V spacing={7} />
          {groupings.map((grouping, index) => (
            <Grouping key={index} grouping={grouping} />
          ))}
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Buttons.Primary
            active
            text="Continue"
            onPress={() => (onTapClick ? onTapClick() : dispatch(continueOnboardV2()))}
          />
        </TemplateElements.Footer>
      </SafeAreaView>
    </PageContainer>
  );
};
