import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { idvDovUploadsLogger } from '../../../../core/reporting/loggers';
import { SessionEnded } from '../../../../core/session';
import { useSelector } from '../../../../core/store/hooks';
import { getUserSelector } from '../../../../core/user/selectors';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { ErrorSimplePage } from '../../../../design/widgets/error-pages/ErrorSimplePage';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import type { ManualDocumentUploadType } from '../../../../graphql/generated/schema';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { showAlert } from '../../../../platform/alert';
import { captureView } from '../../../../platform/viewCapture';
import { storeSignedPage } from '../scanner';
import { useManualDocumentUpload } from '../upload';
import { useDocumentUpload } from '../useDocumentUpload';

const useFullName = () =>
  useSelector((state) => {
    const user = getUserSelector(state);
    return [user?.firstName, user?.lastName].filter(Boolean).join(' ') || (user?.email ?? '');
  });

/** Document that is signed with a tap. A picture of the signed page is sent. */
export const SignDocument = ({ navigation }: ScreenProps<'Upload/SignDocument'>) => {
  const content = navigation.getParam('content');
  const type = navigation.getParam('type');
  const { uploadDocument } = useManualDocumentUpload(type as unknown as ManualDocumentUploadType);
  const { signedAt, isUploading = false, isSent = false, change, send } = useDocumentUpload();
  const isSigned = signedAt !== undefined;
  const name = useFullName();
  const borderColor = useColorSetting_DEPRECATED('divider');
  const page = useRef<ComponentRef<typeof View>>(null);

  const sign = useEffectEvent(async () => {
    if (!page.current) {
      idvDovUploadsLogger.error('Tried to capture signed document without valid ref');
      return;
    }
    try {
      const picture = await storeSignedPage(await captureView(page.current));
      if (!picture) throw new Error('The picture could not be stored');
      await send(picture, uploadDocument);
    } catch (error) {
      change({ signedAt: undefined });
      if (error instanceof SessionEnded) return;
      idvDovUploadsLogger.error(`Error uploading signed document: ${(error as Error).message}`);
      showAlert('Error', 'Failed to upload signed document, please try again');
    }
  });
  // The signature is visible by now, so the picture includes it.
  const isDue = isSigned && !isUploading && !isSent;
  useEffect(() => {
    if (isDue) void sign();
  }, [isDue]);

  if (!content) return <ErrorSimplePage />;
  return (
    <View ref={page} collapsable={false} style={styles.page}>
      <SimplePage
        title={navigation.getParam('title') || 'Sign Document'}
        pad={{ body: false }}
        Body={
          <VelorPadded horizontalOnly>
            <Spacer.V spacing={5} />
            <VelorText.BodyOne color="text.secondary">{content.description}</VelorText.BodyOne>
            <Spacer.V spacing={8} />
            <View style={[styles.frame, { borderColor }]}>
              <VelorText.BodyOne color="text.secondary">By tapping &apos;I agree&apos;, you are:</VelorText.BodyOne>
              <Spacer.V spacing={5} />
              <List useDivider={false}>
                {(content.agreeStatements ?? []).map((statement, index) => (
                  <ListItem.Bullet key={index} title={statement} />
                ))}
              </List>
            </View>
          </VelorPadded>
        }
        button={{
          text: isSigned ? `I, ${name}, Agree` : 'I agree',
          status: isUploading ? 'pressed' : isSigned ? 'disabled' : 'active',
          onPress: () => change({ signedAt: new Date().toISOString() }),
        }}
        Footer={
          isSigned && (
            <>
              <Spacer.V spacing={3} />
              <VelorText.BodyOne centered color="text.secondary">
                {signedAt}
              </VelorText.BodyOne>
            </>
          )
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  frame: { borderWidth: 1, borderRadius: 10, padding: 20, paddingBottom: 10 },
});
