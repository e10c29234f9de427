import { AUTOMATED_ACATS_TRANSFERS } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { FundingType } from '../../Retirement/shared/FundingType';
import { asFundingPage } from '../FundingUiActionProvider';
import { FundingTypeV2 } from './FundingTypeV2';

const EitherFundingType = () =>
  useFeatureFlag(AUTOMATED_ACATS_TRANSFERS, false) ? <FundingTypeV2 /> : <FundingType />;

export const FundingTypeScreen = asFundingPage('FundingV3/IRA/FundingType', EitherFundingType);
