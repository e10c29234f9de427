import { StyleSheet } from 'react-native';

import { refreshMovements } from '../../../core/graphql/refreshMovements';
import { useColor } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { NeedHelp } from '../../Support/shared/NeedHelp';
import { AccountViewError } from './AccountViewError';
import { BlendedHomeAccountView } from './BlendedHomeAccountView';
import { useAccountView } from './useAccountView';

export const BlendedHomeAccountViewScreen = ({ navigation }: ScreenProps<'BlendedHomeAccountView'>) => {
  const accountId = navigation.getParam('accountId') ?? '';
  const { core, isFailing, refetch } = useAccountView(accountId);
  useRefreshOnReturn(() => Promise.all([refetch(), refreshMovements()]));
  const goBack = useGoBack();
  const borderBottomColor = useColor('surface.divider');

  if (isFailing) return <AccountViewError />;
  return (
    <PageContainer name="BlendedHomeAccountView">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none" style={[styles.header, { borderBottomColor }]}>
          <AppBar.CenteredTitleRow
            left={<BackButton onPress={goBack} />}
            title={core?.account?.accountLabel ?? ''}
            right={<NeedHelp />}
          />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <BlendedHomeAccountView accountId={accountId} />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ header: { borderBottomWidth: 1 } });
