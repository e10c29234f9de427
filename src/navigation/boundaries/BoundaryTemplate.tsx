import { StatusBar } from 'react-native';

import { Row } from '../../design/foundations/layout/Layout';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { DarkMode } from '../../design/foundations/theme/Context';
import { getStatusBarStyle } from '../../design/foundations/theme/statusBar';
import { CustomBackground } from '../../design/widgets/backgrounds/CustomBackground';
import { ErrorBackdrop } from '../../design/widgets/backgrounds/ErrorBackdrop';
import { VelorPadded } from '../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { fetchOtaAndAlwaysReload } from '../updates/fetchUpdate';
import { VersionIdentifier } from '../updates/VersionIdentifier';
import { BoundaryContent } from './BoundaryContent';

type BoundaryTemplateProps = { title: string; body: string; showCta?: boolean };

/** Replaces the whole app. The status bar is an element so that its style ends with the page. */
export const BoundaryTemplate = ({ title, body, showCta = true }: BoundaryTemplateProps) => (
  <DarkMode>
    <StatusBar barStyle={getStatusBarStyle('dark')} animated />
    <CustomBackground Background={<ErrorBackdrop />} showContent>
      <VelorPadded>
        <BoundaryContent title={title} body={body} />
      </VelorPadded>
      <VelorPadded useFlex={false}>
        <Row.JustifyEnd>
          <VersionIdentifier />
        </Row.JustifyEnd>
        {showCta && (
          <>
            <Spacer.V spacing={1} />
            <Buttons.Primary active text="Restart" onPress={() => void fetchOtaAndAlwaysReload()} />
          </>
        )}
      </VelorPadded>
    </CustomBackground>
  </DarkMode>
);
