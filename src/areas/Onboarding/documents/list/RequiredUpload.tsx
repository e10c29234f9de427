import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { contentUrl } from '../../../../core/config/config';
import { back } from '../../../../core/navigation/commands';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Announced } from '../../../../design/widgets/feedback/Announced';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { IdvRequirement, type ManualDocumentUploadType } from '../../../../graphql/generated/schema';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import type { PickedFile } from '../documentsState';
import { useManualDocumentUpload } from '../upload';
import { useDocumentUpload } from '../useDocumentUpload';
import { DocumentSvg } from './DocumentSvg';
import { truncateFilename } from './truncateFilename';
import { UploadDrawer } from './UploadDrawer';
import { RemoteFileViewer, SecurityCallout, UploadHelperBullets } from './uploadNotes';

const APPROVAL_LETTER = `${contentUrl}/disclosures/Velor-Compliance-Approval-for-Affiliated-Persons.pdf`;

const Chosen = ({ file, isUploading }: { file?: PickedFile; isUploading: boolean }) => {
  const open = useColorSetting_DEPRECATED('primary');
  const filled = useColorSetting_DEPRECATED('divider');
  const border = file ? { borderColor: filled } : { borderColor: open, borderStyle: 'dashed' as const };
  return (
    <View style={[styles.frame, border]}>
      <DocumentSvg status={!file ? 'default' : isUploading ? 'uploading' : 'success'} />
      <Announced>
        {file && (
          <>
            <VelorText.BodyOne centered style={styles.name}>
              {truncateFilename(file.filename)}
            </VelorText.BodyOne>
            <VelorText.Caption centered style={styles.state}>
              {isUploading ? 'Uploading...' : 'Ready to submit!'}
            </VelorText.Caption>
          </>
        )}
      </Announced>
    </View>
  );
};

/** Photographs or picks one document, and uploads it. */
export const RequiredUpload = ({ navigation }: ScreenProps<'Upload/RequiredUpload'>) => {
  const dispatch = useDispatch();
  const type = navigation.getParam('type') ?? IdvRequirement.UNCATEGORIZED;
  const { uploadDocument } = useManualDocumentUpload(type as unknown as ManualDocumentUploadType);
  const { file, isUploading = false, choose, send } = useDocumentUpload();
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <FullStoryView name="upload-document-screen" fillParent>
      <SimplePage
        title={navigation.getParam('title') || 'Add Document'}
        pad={{ body: false }}
        Body={
          <VelorPadded horizontalOnly style={styles.body}>
            <View>
              <Spacer.V spacing={6} />
              <Chosen file={file} isUploading={isUploading} />
              <Spacer.V spacing={4} />
              {type === IdvRequirement.FINRA ? (
                <RemoteFileViewer name="FINRA Letter of Approval" src={APPROVAL_LETTER} />
              ) : (
                <SecurityCallout />
              )}
              <Spacer.V spacing={4} />
            </View>
            {!file && <UploadHelperBullets documentType={type} />}
          </VelorPadded>
        }
        Footer={
          <VelorPadded flex={0} horizontalOnly>
            <Spacer.V spacing={5} />
            {file ? (
              <Buttons.Primary
                text="Submit"
                active={!isUploading}
                loading={isUploading}
                onPress={() => void logFailure(send(file, uploadDocument))}
              />
            ) : (
              <Buttons.Primary active text="Upload" onPress={() => setIsChoosing(true)} />
            )}
            <Spacer.V spacing={3} />
            <Buttons.Alternate text="Cancel" onPress={() => dispatch(back())} />
            <Spacer.V spacing={2} />
          </VelorPadded>
        }
      />
      <UploadDrawer
        show={isChoosing}
        onDismiss={() => setIsChoosing(false)}
        onSelectDocument={(chosen) => {
          setIsChoosing(false);
          choose(chosen);
        }}
      />
    </FullStoryView>
  );
};

const styles = StyleSheet.create({
  body: { justifyContent: 'space-between' },
  frame: {
    minHeight: 200,
    borderRadius: 20,
    borderWidth: 1,
    padding: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { marginTop: 4 },
  state: { marginTop: 12 },
});
