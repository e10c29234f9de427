import { getPublicAWSUrl } from '../../../../core/rest/contentUrls';
import { useLightOrDark } from '../../../../design/foundations/theme/colors';
import { RemoteSvg } from '../../../../design/server/RemoteSvg';
import { Drawing } from './Drawing';
import { DRAWING_SIZE, type DrawingName } from './drawings.data';

const byChapter = new Map<string, DrawingName>([
  ['investor-profile', 'plan'],
  ['identity-verification', 'identity'],
  ['yieldbox-onboarding', 'identity'],
]);

/** Few chapters have a drawing. It takes the colours of the mode by itself. */
export const useChapterIntroIcon = (chapterId: string) => {
  const name = byChapter.get(chapterId);
  return name && <Drawing name={name} />;
};

const addressOf = (name: string, mode: 'light' | 'dark') =>
  getPublicAWSUrl(`rebrand/illustrations/large-216/${name}_216_${mode}.svg`);

const useFendoIllustration = (name: string) => useLightOrDark(addressOf(name, 'light'), addressOf(name, 'dark'));

export const useOnboardingScreenFendoIcon = (chapterId: string) =>
  useFendoIllustration(chapterId === 'investor-profile' ? 'invest-plan' : 'verify-identity');

export const useStartInvestingFendoIcon = () => useFendoIllustration('start-investing');

export const FendoIllustration = ({ uri }: { uri: string }) => (
  <RemoteSvg uri={uri} width={DRAWING_SIZE} height={DRAWING_SIZE} />
);
