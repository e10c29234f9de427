import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { AppBarPill } from '../../../design/widgets/app-bar/AppBarPill';
import { useAskVelorDrawer } from './questions/useAskVelorDrawer';

/** Opens the drawer for contacting the team. */
export const AskVelorPill = ({ text = '' }: { text?: string }) => {
  const { open, drawer } = useAskVelorDrawer('pill', text);
  return (
    <>
      <AppBarPill
        onPress={open}
        text={text}
        width={text ? 130 : undefined}
        IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
      />
      {drawer}
    </>
  );
};
