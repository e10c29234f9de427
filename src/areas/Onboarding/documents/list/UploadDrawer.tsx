import { type ComponentType, Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../../../../design/foundations/icons/Icon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { PickedFile } from '../documentsState';
import { selectDocument, type UploadFrom } from '../pick';

const sources: [from: UploadFrom, title: string, Icon: ComponentType<{ width: number; height: number }>][] = [
  ['camera', 'Take a Photo', Icon.Camera],
  ['library', 'Upload a Photo', Icon.Picture],
  ['files', 'Choose a File', Icon.Pdf],
];

const TITLE = 'Choose how to upload';

type UploadDrawerProps = { show: boolean; onDismiss: () => void; onSelectDocument: (file: PickedFile) => void };

/** Stays open until something was taken or chosen. */
export const UploadDrawer = ({ show, onDismiss, onSelectDocument }: UploadDrawerProps) => {
  const select = async (from: UploadFrom) => {
    const file = await selectDocument(from);
    if (file) onSelectDocument(file);
  };
  return (
    <Drawer show={show} onDismiss={onDismiss} label={TITLE}>
      <VelorText.SubtitleTwo color="text.tertiary">{TITLE}</VelorText.SubtitleTwo>
      <Spacer.V spacing={4} />
      {sources.map(([from, title, SourceIcon], place) => (
        <Fragment key={from}>
          {place > 0 && <Divider />}
          <PressableOpacityV2 role="button" onPress={() => void select(from)} style={styles.entry}>
            <SourceIcon width={25} height={25} />
            <Spacer.H spacing={3} />
            <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
          </PressableOpacityV2>
        </Fragment>
      ))}
    </Drawer>
  );
};

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20 },
});
