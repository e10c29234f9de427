import { NewsScreen } from './feeds/NewsScreen';
import { PortfolioUpdatesScreen } from './feeds/PortfolioUpdatesScreen';
import { AskVelorAnythingFeed } from './questions/AskVelorAnythingFeed';
import { MivoQuestionViewer } from './questions/MivoQuestionViewer';

export const pages = {
  'Content/MivoFeed': AskVelorAnythingFeed,
  'Content/MivoQuestionViewer': MivoQuestionViewer,
  'Content/News': NewsScreen,
  'Content/PortfolioUpdates': PortfolioUpdatesScreen,
};
