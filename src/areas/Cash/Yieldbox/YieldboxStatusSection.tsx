import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { YieldboxDrawer } from '../shared/moreInfo/YieldboxDrawer';

export const YieldboxStatusSection_YieldboxPerformance_Fragment = graphql(`
  fragment YieldboxStatusSection_YieldboxPerformance_Fragment on YieldboxStatus {
    _CACHE_ID
    largeHeading
    yieldboxSubheaderPill {
      _CACHE_ID
      enabled
      text
      uiAction {
        __typename
        ... on CustomUiAction {
          __typename
          customActionId
          _actionType
          params
        }
        ... on NavigateToScreenUiAction {
          __typename
          _actionType
          destination {
            screenId
            params
          }
        }
      }
    }
    eventType
    moreInfo {
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
  }
`);

type PillProps = { text?: string | null; onPress?: () => void };

const StatusPill = ({ text, onPress }: PillProps) => {
  const backgroundColor = useColor('surface.Z2');
  const content = (
    <>
      <VelorIcon.StarsAccent width={17} height={17} colorSetting="icon.secondary" />
      <VelorText.Caption centered color="text.secondary" style={styles.text}>
        {text}
      </VelorText.Caption>
      {onPress && <VelorIcon.ChevronRight width={10} height={10} colorSetting="icon.secondary" />}
    </>
  );
  const style = [styles.pill, { backgroundColor }];
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <PressableOpacityV2 onPress={onPress} hitSlop={8} style={style}>
      {content}
    </PressableOpacityV2>
  );
};

type YieldboxStatusSectionProps = {
  statusFragment?: FragmentType<typeof YieldboxStatusSection_YieldboxPerformance_Fragment> | null;
};

/** Status of Yieldbox in one line, and its latest action. */
export const YieldboxStatusSection = ({ statusFragment }: YieldboxStatusSectionProps) => {
  const status = getFragmentData(YieldboxStatusSection_YieldboxPerformance_Fragment, statusFragment);
  const handleUiAction = useHandleUiAction();
  const [isOpen, setIsOpen] = useState(false);
  if (!status) return null;
  const { largeHeading, yieldboxSubheaderPill: pill, moreInfo } = status;
  const heading = <VelorText.Heading1 centered>{largeHeading}</VelorText.Heading1>;
  if (!pill?.enabled) {
    if (!largeHeading) return null;
    return (
      <>
        {heading}
        <Spacer.V spacing={8} />
      </>
    );
  }

  const action = pill.uiAction;
  const press = () => {
    if (action?.__typename === 'CustomUiAction' || action?.__typename === 'NavigateToScreenUiAction') {
      void handleUiAction(action as UiAction);
    } else if (moreInfo) {
      setIsOpen(true);
    }
  };
  return (
    <>
      {heading}
      <Spacer.V spacing={3} />
      <StatusPill text={pill.text} onPress={action || moreInfo ? press : undefined} />
      <Spacer.V spacing={8} />
      <YieldboxDrawer drawerInfo={isOpen ? moreInfo : null} onDismiss={() => setIsOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
  },
  text: { flexShrink: 1 },
});
