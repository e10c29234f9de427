/*
 * Shows the page's single floating button, or nothing. Label and action come from the override in
 * context if there is one, and otherwise from the server's footer. An override is dispatched to
 * the store, while a server action goes through the UI action handler.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';
import { AssetTypeButton } from '../../../design/widgets/buttons/AssetTypeButton';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { FloatingFooter } from '../../../design/widgets/page/FloatingFooter';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { useIsPreview } from '../../Strategy/shared/useIsPreview';
import { useAssetTypeColorFromAssetType } from '../shared/assetTypeColor';
import type { AssetClassScreenData } from './AssetClassHeader';
import { useAssetClassCTAContext } from './context';

type ButtonProps = { assetType: string; text: string; onPress: () => void };

const FendoButton = ({ assetType, text, onPress }: ButtonProps) => (
  <AssetTypeButton
    assetTypeColor={useAssetTypeColorFromAssetType(assetType)}
    buttonProps={{ variant: 'primary', onPress, style: styles.wide }}
    label={text}
  />
);

type AssetClassScreenFooterProps = { assetType: string } & Partial<NonNullable<AssetClassScreenData['footer']>> &
  Pick<ComponentProps<typeof FloatingFooter>, 'onLayout'>;

export const AssetClassScreenFooter = ({ assetType, text, action, onLayout }: AssetClassScreenFooterProps) => {
  const { actionOverride } = useAssetClassCTAContext();
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const isFendo = useFendoEnabled();
  const isPreview = useIsPreview();
  // `||` rather than `??`, so an empty override label also falls back to the server's text.
  const label = actionOverride?.label || text;
  // A preview hides the server's button but keeps an override's. This return has to stay below the
  // hooks, which must run on every render. With nothing rendered, `onLayout` reports no height.
  if (!label || (isPreview && !actionOverride)) return null;
  const press = () => {
    if (actionOverride) dispatch(actionOverride.action);
    else void handleUiAction(action);
  };
  return (
    <FloatingFooter onLayout={onLayout}>
      {isFendo ? (
        <FendoButton assetType={assetType} text={label} onPress={press} />
      ) : (
        <Buttons.Primary active text={label} onPress={press} />
      )}
    </FloatingFooter>
  );
};

/**
 * Stretches the `AssetTypeButton` variant to the full width of the footer.
 */
const styles = StyleSheet.create({ wide: { width: '100%' } });
