import { View } from 'react-native';

import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { NeedHelp } from '../../Support/shared/NeedHelp';

const screenName = 'BlendedHomeAccountViewError';

/** Replaces an account that can't be shown. */
export const AccountViewError = () => <ErrorSimplePage screenName={screenName} />;

/** Variant for the home, which has no way back: its button retries. */
export const AccountViewErrorOnHome = ({ retry }: { retry: () => unknown }) => (
  <View style={{ marginHorizontal: -20 }}>
    <ErrorSimplePage
      screenName={screenName}
      isOnHome
      retry={retry}
      AppBar={
        <AppBar.Empty flex="end">
          <NeedHelp />
        </AppBar.Empty>
      }
    />
  </View>
);
