import { StyleSheet, View } from 'react-native';

import { goto } from '../../../../core/navigation/commands';
import { idvDovUploadsLogger } from '../../../../core/reporting/loggers';
import { useDispatch } from '../../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { IdvRequirementStatus } from '../../../../graphql/generated/schema';
import { docHasError, docRequiresUpload } from '../../shared/identity/requirements';
import { useDocumentAnalytics } from '../analytics';
import type { RequiredDocument } from '../requirements';
import { useScannableDocumentUpload } from '../scan';

const getButtonText = (status: IdvRequirementStatus | null, isSignable: boolean | null) => {
  if (isSignable) return 'Sign';
  return status === IdvRequirementStatus.NEEDS_SUBMISSION ? 'Add' : 'Re-upload';
};

export const RequiredListItem = ({
  name,
  title,
  subtitle,
  status,
  type,
  isSignable,
  signableContent,
}: RequiredDocument) => {
  const dispatch = useDispatch();
  const { trackDocumentItemPressed } = useDocumentAnalytics();
  const { scanAndUpload, isScannable, isLoading } = useScannableDocumentUpload(type);
  const needsUpload = docRequiresUpload(status);
  const isActive = needsUpload && !isLoading;

  const open = () => {
    trackDocumentItemPressed({ type, status });
    if (isScannable) void scanAndUpload();
    else if (!isSignable) dispatch(goto('Upload/RequiredUpload', { name, title, type }));
    else if (signableContent) dispatch(goto('Upload/SignDocument', { name, title, type, content: signableContent }));
    else idvDovUploadsLogger.error(`Got signable document with no signable content: ${type}`);
  };

  return (
    <PressableOpacityV2
      role={needsUpload ? 'button' : undefined}
      active={isActive}
      pressedOpacity={0.2}
      disabledOpacity={1}
      onPress={open}
      style={styles.row}
    >
      <View style={styles.texts}>
        <VelorText.SubtitleOne>{name}</VelorText.SubtitleOne>
        {Boolean(subtitle) && (
          <VelorText.Caption color={docHasError(status) ? 'states.error' : 'text.secondary'} style={styles.subtitle}>
            {subtitle}
          </VelorText.Caption>
        )}
      </View>
      <Spacer.H spacing={4} />
      {isLoading && <Spinner size="small" />}
      {isActive && <VelorText.Button>{getButtonText(status, isSignable)}</VelorText.Button>}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 67, flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  texts: { flex: 1 },
  subtitle: { marginTop: 2 },
});
