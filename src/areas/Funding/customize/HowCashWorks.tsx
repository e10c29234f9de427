import { numberFormat } from '../../../core/format/numberFormat';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useGetCashApyTierForUserQuery } from '../../../graphql/generated/operations';
import { useCashStrategyName } from '../../Strategy/shared/cashName';

/** Fallback until the investor's own rate is loaded. */
const USUAL_RATE = 0.032;

const HowCashWorks = () => {
  const name = useCashStrategyName({});
  const { data } = useGetCashApyTierForUserQuery();
  const rate = numberFormat.formatAsPercent(data?.getCashAPYTierForUser?.interestRate ?? USUAL_RATE, 2, false);
  const texts = [
    `Velor ${name} offers optional access to a cash sweep program which lets you deposit cash and earn interest on your entire cash balance - no limits or minimums apply.`,
    `Funding a ${name} balance and opting in to Cash Reserve means you’ll experience consistent and predictable growth with our APY offering. You’ll earn ${rate} APY on all cash held on Velor, including both Cash Reserve as well as cash held in Velor Strategies. No Advisory Fees apply to Velor ${name}. Rates are subject to change.`,
    `Your interest will be paid out monthly and will be displayed in your ${name} balance. Your ${name} balance can be used to instantly transfer money into other Velor Strategies.`,
  ];
  return (
    <VelorParagraph>
      {texts.map((text) => (
        <VelorText.BodyOne key={text} color="text.secondary">
          {text}
        </VelorText.BodyOne>
      ))}
    </VelorParagraph>
  );
};

export const HowCashWorksDrawer = ({ show, onDismiss }: { show: boolean; onDismiss: () => void }) => (
  <Drawer show={show} onDismiss={onDismiss} title="How Velor Cash Works">
    <Spacer.V spacing={4} />
    <HowCashWorks />
    <Spacer.V spacing={6} />
    <VDLButton variant="secondary" text="Dismiss" onPress={onDismiss} />
  </Drawer>
);
