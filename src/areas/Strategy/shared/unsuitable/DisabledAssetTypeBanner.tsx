import { StyleSheet } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { type BannerBodyProps, DisabledAssetTypeBannerBody } from './DisabledAssetTypeBannerBody';
import { DisabledAssetTypeEditProfileDrawer } from './DisabledAssetTypeEditProfileDrawer';
import { useProfileReview } from './useProfileReview';

type DisabledAssetTypeBannerProps = Omit<BannerBodyProps, 'showDrawer'> & {
  onOpenProfileEdit: () => void;
  afterOpenProfileEdit?: () => void;
};

/** Banner for a disabled choice in a flow, with a link to the profile answers behind it. */
export const DisabledAssetTypeBanner = ({
  onOpenProfileEdit,
  afterOpenProfileEdit,
  ...body
}: DisabledAssetTypeBannerProps) => {
  const { showDrawer, drawer } = useProfileReview(() => {
    onOpenProfileEdit();
    afterOpenProfileEdit?.();
  });
  const { moreInfo } = body.explainer;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={4} />
      <BorderedBox style={styles.box}>
        <DisabledAssetTypeBannerBody {...body} showDrawer={showDrawer} />
      </BorderedBox>
      {moreInfo && <DisabledAssetTypeEditProfileDrawer {...drawer} explainerMoreInfo={moreInfo} />}
    </VelorPadded>
  );
};

const styles = StyleSheet.create({ box: { padding: 16 } });
