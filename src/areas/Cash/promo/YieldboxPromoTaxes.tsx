import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { Yield_Yieldbox_Fragment } from '../shared/yield/YieldboxCurrentYieldSection';
import { YieldboxHeader } from './YieldboxHeader';

export const Taxes_YieldboxPromo_Fragment = graphql(`
  fragment Taxes_YieldboxPromo_Fragment on YieldboxTaxes {
    header {
      ...Header_Yieldbox_Fragment
    }
    image {
      ...ImageAssetFields_Fragment
    }
    disclaimer
  }
`);

/** Lowest yield worth mentioning, in percent. */
const MIN_YIELD = 4.5;

const isHighEnough = (yieldText?: string | null) =>
  // The service may send a text instead of a number, which is always shown.
  Boolean(yieldText) && !(Number.parseFloat((yieldText ?? '').replace('%', '')) < MIN_YIELD);

type YieldboxPromoTaxesProps = {
  taxesFragment?: FragmentType<typeof Taxes_YieldboxPromo_Fragment> | null;
  yieldFragment?: FragmentType<typeof Yield_Yieldbox_Fragment> | null;
  onPressHowItWorks: () => void;
};

export const YieldboxPromoTaxes = ({ taxesFragment, yieldFragment, onPressHowItWorks }: YieldboxPromoTaxesProps) => {
  const taxes = getFragmentData(Taxes_YieldboxPromo_Fragment, taxesFragment);
  const highest = getFragmentData(Yield_Yieldbox_Fragment, yieldFragment);
  if (!taxes || !isHighEnough(highest?.yield)) return null;
  return (
    <>
      <Spacer.V spacing={4} />
      <YieldboxHeader headerFragment={taxes.header} variant="small" marginBottomHeader={8} marginBottomSubtitle={12} />
      <VelorText.Button centered color="text.hyperlink" onPress={onPressHowItWorks} hitSlop={12}>
        How It Works
      </VelorText.Button>
      <Spacer.V spacing={8} />
      <Divider />
      <Spacer.V spacing={10} />
    </>
  );
};
