import { ScrollView } from 'react-native';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorBackground } from '../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../design/widgets/basics/VelorPadded';
import { TemplateElements } from '../../design/widgets/page/templates';
import { ServerAtomRenderer } from './ServerAtomRenderer';
import type { Atoms } from './types';

/** A page whose whole content comes from the service. */
export const DynamicContentView = ({ atoms }: { atoms: Atoms }) => (
  <VelorBackground.CoverStatusBar>
    <VelorBackground.StatusBarSpacer />
    <TemplateElements.Header />
    <ScrollView showsVerticalScrollIndicator={false}>
      <VelorPadded horizontalOnly useFlex={false}>
        <ServerAtomRenderer atoms={atoms} />
        <Spacer.V spacing={12} />
      </VelorPadded>
    </ScrollView>
  </VelorBackground.CoverStatusBar>
);
