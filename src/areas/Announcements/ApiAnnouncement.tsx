import { useState } from 'react';
import { View } from 'react-native';

import { useDispatch, useSelector } from '../../core/store/hooks';
import type { StoreAction } from '../../core/store/types';
import { announcementSelector } from '../../core/user/selectors';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../design/foundations/theme/colors';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { LazyDrawer } from '../../design/widgets/drawer/LazyDrawer';

const Banner = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <View style={{ backgroundColor: useColorSetting_DEPRECATED('bannerButton.background') }}>
    <Buttons.Banner text={text} onPress={onPress} />
  </View>
);

const DrawerBanner = ({ text, moreInfo }: { text: string; moreInfo: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Banner text={text} onPress={() => setIsOpen(true)} />
      <LazyDrawer show={isOpen} onDismiss={close} label={text}>
        <VelorText.Heading3>{text}</VelorText.Heading3>
        <Spacer.V spacing={2} />
        <VelorText.BodyOne color="text.secondary">{moreInfo}</VelorText.BodyOne>
        <Spacer.V spacing={7} />
        <Buttons.Primary active text="Got It" onPress={close} />
      </LazyDrawer>
    </>
  );
};

/** Banner with the permanent announcement, in one line at the top of a page. */
export const ApiAnnouncement = () => {
  const dispatch = useDispatch();
  const announcement = useSelector(announcementSelector);
  if (!announcement) return null;
  const { text, moreInfo, actionToDispatch } = announcement;
  if (typeof moreInfo === 'string' && moreInfo) return <DrawerBanner text={text} moreInfo={moreInfo} />;
  // Only the app's own code can provide a function: the service sends JSON.
  if (typeof actionToDispatch !== 'function') return null;
  return <Banner text={text} onPress={() => dispatch(actionToDispatch() as StoreAction)} />;
};
