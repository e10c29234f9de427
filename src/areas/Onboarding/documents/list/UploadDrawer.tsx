import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../../../../design/foundations/icons/Icon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { PickedFile } from '../documentsState';
import { type UploadFrom, useSelectDocument } from '../useSelectDocument';

const TITLE = 'Choose how to upload';

type UploadDrawerItemProps = {
  icon: ComponentType<{ width: number; height: number }>;
  from: UploadFrom;
  title: string;
  onSelect: (file: PickedFile) => void;
};

const UploadDrawerItem = ({ icon: SourceIcon, from, title, onSelect }: UploadDrawerItemProps) => {
  const { selectDocument } = useSelectDocument(from);
  const select = async () => {
    const file = await selectDocument();
    if (file) onSelect(file);
  };
  return (
    <PressableOpacityV2 role="button" onPress={() => void select()} style={styles.entry}>
      <SourceIcon width={25} height={25} />
      <Spacer.H spacing={3} />
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
    </PressableOpacityV2>
  );
};

type UploadDrawerProps = { show: boolean; onDismiss: () => void; onSelectDocument: (file: PickedFile) => void };

/** Stays open until a picture or file was selected. */
export const UploadDrawer = ({ show, onDismiss, onSelectDocument }: UploadDrawerProps) => (
  <Drawer show={show} onDismiss={onDismiss} label={TITLE}>
    <VelorText.SubtitleTwo color="text.tertiary">{TITLE}</VelorText.SubtitleTwo>
    <Spacer.V spacing={4} />
    <UploadDrawerItem from="camera" title="Take a Photo" icon={Icon.Camera} onSelect={onSelectDocument} />
    <Divider />
    <UploadDrawerItem from="library" title="Upload a Photo" icon={Icon.Picture} onSelect={onSelectDocument} />
    <Divider />
    <UploadDrawerItem from="files" title="Choose a File" icon={Icon.Pdf} onSelect={onSelectDocument} />
  </Drawer>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20 },
});
