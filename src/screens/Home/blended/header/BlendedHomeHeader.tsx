import { StyleSheet } from 'react-native';

import { HIDE_MIVO } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { Row } from '../../../../design/foundations/layout/Layout';
import { HomeLogoRow } from '../../HomeLogoRow';
import { AskVelorPill, ContactUsPill } from '../../ports';
import ActivityCenterEntrypoint from './ActivityCenterEntrypoint';

export const BlendedHomeHeader = () => {
  const hidesQuestions = useFeatureFlag(HIDE_MIVO, false);
  return (
    <HomeLogoRow>
      <Row style={styles.pills}>
        {hidesQuestions ? <ContactUsPill /> : <AskVelorPill text="Ask Velor" />}
        <ActivityCenterEntrypoint />
      </Row>
    </HomeLogoRow>
  );
};

const styles = StyleSheet.create({ pills: { gap: 8 } });
