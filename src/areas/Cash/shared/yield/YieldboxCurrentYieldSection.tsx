import { useMemo } from 'react';

import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { useGetAssetUriFromFieldsFragment } from '../../../../design/server/SduiImage';
import { type DocumentType, type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { YieldSearchingWidget } from './YieldSearchingWidget';
import { YieldWidget } from './YieldWidget';

export const Yield_Yieldbox_Fragment = graphql(`
  fragment Yield_Yieldbox_Fragment on YieldboxYield {
    _CACHE_ID
    funds {
      _CACHE_ID
      icon {
        ...ImageAssetFields_Fragment
      }
      yield
    }
    moreInfo {
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
    subtitle
    yield
    shieldUi {
      _CACHE_ID
      enabled
      marginBottomShield
    }
  }
`);

type Funds = DocumentType<typeof Yield_Yieldbox_Fragment>['funds'];

const useFundEntries = (funds: Funds) => {
  const getUri = useGetAssetUriFromFieldsFragment();
  const { mode } = useTheme();
  return useMemo(
    () => (funds ?? []).map((fund) => ({ icon: getUri(fund.icon) ?? '', yield: fund.yield ?? '' })),
    // oxlint-disable-next-line react/exhaustive-deps -- the addresses depend on the mode alone
    [funds, mode],
  );
};

type YieldboxCurrentYieldSectionProps = {
  yieldFragment: FragmentType<typeof Yield_Yieldbox_Fragment>;
  /** Whether the investor has Yieldbox. Others see an animated search for the best fund. */
  isActivated: boolean;
  yieldLabel?: string;
  hapticFeedbackEnabled?: boolean;
};

export const YieldboxCurrentYieldSection = ({
  yieldFragment,
  isActivated,
  yieldLabel,
  hapticFeedbackEnabled,
}: YieldboxCurrentYieldSectionProps) => {
  const current = getFragmentData(Yield_Yieldbox_Fragment, yieldFragment);
  const funds = useFundEntries(current.funds);
  if (!isActivated) return <YieldSearchingWidget funds={funds} hapticFeedbackEnabled={hapticFeedbackEnabled} />;
  return (
    <YieldWidget
      yieldValue={current.yield}
      subtitle={yieldLabel || current.subtitle || 'Current Yield'}
      moreInfo={current.moreInfo}
      includeShield={current.shieldUi?.enabled ?? false}
      height={200}
    />
  );
};
