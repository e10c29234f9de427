/*
 * Renders the introduction of an asset class: a title card with a play icon and a text below it.
 * Pressing the card hands the server's action to the shared UI action handler.
 */
import { Icon } from '../../../../design/foundations/icons/Icon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { TitleCard } from '../../../Strategy/shared/TitleCard';
import type { SectionProps } from './types';

export const UiAssetClassScreenAbout = ({ section }: SectionProps<'UiAssetClassScreenAbout'>) => {
  const handleUiAction = useHandleUiAction();
  // The content sits under a version key. If `v1` is absent the section draws nothing; this check
  // follows the hook so that hook order stays fixed.
  const content = section.data?.v1;
  if (!content) return null;
  // The fields can be null: a missing title leaves just the word 'About' instead of printing
  // 'null'.
  const { title, subtitle, previewImage, action } = content;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={8} />
      <TitleCard
        title={`About ${title ?? ''}`}
        imageAsset={previewImage}
        onPress={() => void handleUiAction(action)}
        icon={<Icon.PlayVideoHollowThinV2 width={40} height={40} fill="white" />}
      />
      <Spacer.V spacing={6} />
      <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
    </VelorPadded>
  );
};
