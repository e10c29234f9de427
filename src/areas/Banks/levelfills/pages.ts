import { Confirmation } from './Confirmation';
import { Frequency } from './Frequency';
import { IdealBalance } from './IdealBalance';
import { Interstitial } from './Interstitial';
import { LoadingScreen } from './LoadingScreen';
import { SourceSelection } from './SourceSelection';

export const pages = {
  'Levelfills/Loading': LoadingScreen,
  'Levelfills/Interstitial': Interstitial,
  'Levelfills/SourceSelection': SourceSelection,
  'Levelfills/IdealBalance': IdealBalance,
  'Levelfills/Frequency': Frequency,
  'Levelfills/Confirmation': Confirmation,
};
