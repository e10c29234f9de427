import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { dateFormat } from '../../../../core/format/dateFormat';
import { getPublicAWSUrl } from '../../../../core/rest/contentUrls';
import { useDispatch } from '../../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { RemoteSvg } from '../../../../design/server/RemoteSvg';
import { FragmentSduiIcon } from '../../../../design/server/SduiIcon';
import { FadingContainer } from '../../../../design/widgets/animations/FadingContainer';
import { TranslatingContainer } from '../../../../design/widgets/animations/TranslatingContainer';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import type { ActivityList_FragmentFragment } from '../../../../graphql/generated/typed/graphql';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { isSupportedActivityType } from './supportedTypes';
import { useHandleActivityDetail } from './useHandleActivityDetail';

export const ActivityList_Fragment = graphql(`
  fragment ActivityList_Fragment on UserActivity {
    activityId
    title
    externalActivityCategory
    internalActivityType
    lastUpdated
    accountId
    activityAccountType {
      displayName
      accountType
    }
    activityIcon {
      ...IconFields_Fragment
    }
    showNotification
    ... on RolloverUserActivity {
      rolloverCta
    }
    ... on AccountActionUserActivity {
      accountActionType
    }
    ... on YieldboxTransactionUserActivity {
      movementId
    }
  }
`);

export type UserActivity = ActivityList_FragmentFragment;

type Variant = 'full' | 'strategy';
