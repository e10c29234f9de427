import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { TemplateElements } from '../../../design/widgets/page/templates';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { useInputs } from './inputs';
import type { RolloverPage } from './page';
import { useIsBusy } from './useIsBusy';

const PrimaryButton = ({ page, cta }: { page: RolloverPage; cta: NonNullable<RolloverPage['primaryCta']> }) => {
  const handleUiAction = useHandleUiAction();
  const { isComplete, read } = useInputs(page);
  return (
    <Buttons.Primary
      text={cta.text ?? ''}
      active={isComplete}
      loading={useIsBusy()(cta.action)}
      onPress={() => void handleUiAction(cta.action, {}, read())}
    />
  );
};

const SecondaryButton = ({ cta }: { cta: NonNullable<RolloverPage['secondaryCta']> }) => {
  const handleUiAction = useHandleUiAction();
  return (
    <VDLButton
      variant="tertiary"
      text={cta.text ?? ''}
      loading={useIsBusy()(cta.action)}
      onPress={() => void handleUiAction(cta.action)}
    />
  );
};

/** Buttons of a page. The primary one submits the inputs. */
export const RolloverFooter = ({ page }: { page: RolloverPage }) => {
  const { primaryCta, secondaryCta } = page;
  if (!primaryCta && !secondaryCta) return null;
  return (
    <TemplateElements.Footer variant="bordered">
      {primaryCta && <PrimaryButton page={page} cta={primaryCta} />}
      {primaryCta && secondaryCta && <Spacer.V spacing={2} />}
      {secondaryCta && <SecondaryButton cta={secondaryCta} />}
    </TemplateElements.Footer>
  );
};
