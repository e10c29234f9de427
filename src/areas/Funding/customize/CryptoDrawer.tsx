import { useEffect } from 'react';

import { NY_CRYPTO_LAUNCH } from '../../../core/flags/keys';
import { createSegmentFlagABTrackingEvent, useFeatureFlag } from '../../../core/flags/reads';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { TextButton } from '../../../design/widgets/buttons/older/TextButtons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { CryptoTerms } from '../legal/CryptoTerms';

type NyDrawerProps = { show: boolean; onDismiss: () => void };

const IRAS_ONLY = 'For legal reasons, retirement accounts cannot be invested in Crypto at this time.';
const IRAS_AND_NEW_YORK =
  'For legal reasons, New York State residents are unable to invest in Crypto at this time. Additionally, retirement accounts cannot be invested in Crypto at this time.';

/** Explains why an account may not hold crypto. */
export const CryptoNyDrawer = ({ show, onDismiss }: NyDrawerProps) => {
  const dispatch = useDispatch();
  const variation = useFeatureFlag<string>(NY_CRYPTO_LAUNCH, 'v1');
  useEffect(() => {
    void dispatch(createSegmentFlagABTrackingEvent(NY_CRYPTO_LAUNCH, variation));
  }, [dispatch, variation]);
  if (!variation) return null;
  return (
    <Drawer show={show} onDismiss={onDismiss} title="Why are some strategies disabled?">
      <Spacer.V spacing={4} />
      <VelorText.BodyTwo color="text.secondary">
        Some Velor strategies are inaccessible due to legal reasons. Additionally, Velor’s Investment Management team
        sets recommendations for exposure to certain strategies to protect clients.
      </VelorText.BodyTwo>
      <Spacer.V spacing={4} />
      <VelorText.SubtitleOne>Crypto</VelorText.SubtitleOne>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo color="text.secondary">{variation === 'v2' ? IRAS_ONLY : IRAS_AND_NEW_YORK}</VelorText.BodyTwo>
    </Drawer>
  );
};

type CryptoAgreementDrawerProps = { show: boolean; processing: boolean; onAccept: () => void; onCancel: () => void };

/** Asks to accept the terms of the crypto custodian. */
export const CryptoAgreementDrawer = ({ show, processing, onAccept, onCancel }: CryptoAgreementDrawerProps) => (
  <Drawer
    show={show}
    onDismiss={onCancel}
    closeButtonType="X"
    title="Accept Crypto agreements"
    footer={
      <VelorPadded horizontalOnly useFlex={false}>
        <VDLButton variant="primary" text="I agree" loading={processing} onPress={onAccept} />
        <Spacer.V spacing={2} />
        <TextButton text="Changed my mind" textColor="text.primary" paddingVertical={16} onPress={onCancel} />
      </VelorPadded>
    }
  >
    <VelorText.BodyOne color="text.secondary">
      Because cryptocurrencies fall into a different asset class than stocks, we require you to agree to the additional
      legal terms below.
    </VelorText.BodyOne>
    <Spacer.V spacing={4} />
    <CryptoTerms Text={VelorText.BodyTwo} />
    <Spacer.V spacing={4} />
  </Drawer>
);
