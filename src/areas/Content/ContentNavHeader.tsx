import { StyleSheet, View } from 'react-native';

import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { BackButton } from '../../design/widgets/buttons/BackButton';
import { useGoBack } from '../../navigation/hooks';

type ContentNavHeaderProps = {
  title: string;
  /** Before the page is left with the chevron. */
  onBack?: () => void;
};

/** The way back and the title of a page. */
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
