import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { glyphs } from '../../../design/foundations/icons/glyphs.data';
import { themedIcon } from '../../../design/foundations/icons/themedIcon';
import { useHasLevelfill } from '../../Banks/shared/useHasLevelfill';
import { Banner } from './Banner';

const BrokenLinkIcon = themedIcon(glyphs['link-break']);

/** The app may no longer move money from or to a linked bank. */
export const AuthInvalidBanner = () => {
  const dispatch = useDispatch();
  const hasLevelfill = useHasLevelfill();
  return (
    <Banner
      variant="warning"
      IconLeft={<BrokenLinkIcon />}
      text={hasLevelfill ? 'Your Levelfill failed' : 'Your bank link needs to be updated'}
      fullstoryElementName="failed-levelfill-cta"
      onPress={() => dispatch(goto('BankReLink'))}
    />
  );
};
