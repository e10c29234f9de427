/*
 * Shows FundingTypeV2 when the AUTOMATED_ACATS_TRANSFERS flag reads true and the Retirement area's
 * FundingType otherwise, passing false as the fallback.
 */
import { AUTOMATED_ACATS_TRANSFERS } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { FundingType } from '../../Retirement/shared/FundingType';
import { FundingTypeV2 } from './FundingTypeV2';

export const FundingTypeScreen = () =>
  useFeatureFlag(AUTOMATED_ACATS_TRANSFERS, false) ? <FundingTypeV2 /> : <FundingType />;
