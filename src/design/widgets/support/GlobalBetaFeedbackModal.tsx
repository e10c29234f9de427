import { type ComponentType, Fragment, type PropsWithChildren, useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { betaFeedbackForm } from '../../../core/config/config';
import { type LinkSource, useInAppPage } from '../../../core/inAppPages';
import { useDispatch } from '../../../core/store/hooks';
import { WebPage } from '../../../platform/WebPage';
import { Flex } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { openLink } from '../../ports';
import { VelorPadded } from '../basics/VelorPadded';
import { Buttons } from '../buttons/older/Buttons';
import { BasicModal } from '../modals/BasicModal';
import type { PanelProps } from '../modals/useStandaloneModal';

type Params = { Background: ComponentType<PropsWithChildren> };

export const GlobalBetaFeedbackModal = ({ onExit, params }: PanelProps<Params>) => {
  const Background = params?.Background ?? Fragment;
  const dispatch = useDispatch();
  const openOutside = useCallback((link: string, source: LinkSource) => dispatch(openLink(link, source)), [dispatch]);
  const page = useInAppPage(betaFeedbackForm, openOutside);
  return (
    <BasicModal
      ViewBody={
        <Background>
          <Spacer.V spacing={4} />
          <VelorText.Heading2 centered style={styles.heading}>
            Velor Beta
          </VelorText.Heading2>
          <ScrollView
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="always"
            style={styles.form}
            contentContainerStyle={styles.formContent}
          >
            <VelorPadded horizontalOnly>
              <Flex>
                <WebPage {...page} uri={betaFeedbackForm} />
              </Flex>
            </VelorPadded>
          </ScrollView>
          <Buttons.Primary active text="Close" onPress={onExit} />
        </Background>
      }
    />
  );
};

const styles = StyleSheet.create({
  heading: { width: '100%', padding: 10, paddingTop: 20 },
  form: { flex: 1, zIndex: 1, borderWidth: 1, borderColor: 'gray' },
  formContent: { flexGrow: 1 },
});
