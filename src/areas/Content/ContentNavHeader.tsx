import { StyleSheet, View } from 'react-native';

import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { BackButton } from '../../design/widgets/buttons/BackButton';
import { useGoBack } from '../../navigation/hooks';

type ContentNavHeaderProps = {
  title: string;
  /** Runs before the back button leaves the page. */
  onBack?: () => void;
};

/** Page header with a back button and a centered title. */
export const ContentNavHeader = ({ title, onBack }: ContentNavHeaderProps) => {
  const goBack = useGoBack();
  const leave = () => {
    onBack?.();
    goBack();
  };
  return (
    <View style={styles.header}>
      <AppBar.CenteredTitleRow left={<BackButton onPress={leave} />} title={title} />
    </View>
  );
};

const styles = StyleSheet.create({ header: { paddingHorizontal: 20 } });
