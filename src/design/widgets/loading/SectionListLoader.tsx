import { ScrollView } from 'react-native';

import { SectionSeparator, SectionSeparatorSpacer } from '../../foundations/layout/SectionSeparator';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorPadded } from '../basics/VelorPadded';
import { LoaderBox } from './LoaderBox';
import { LoadingPart } from './LoadingPart';

/** Placeholder for a list of sections from the service. */
export const SectionListLoader = () => (
  <ScrollView>
    <LoadingPart>
      <SectionSeparatorSpacer />
      <SectionGroup />
      <SectionSeparator />
      <SectionGroup />
      <SectionSeparator />
      <SectionGroup />
    </LoadingPart>
  </ScrollView>
);

const SectionGroup = () => (
  <>
    <VelorPadded horizontalOnly useFlex={false}>
      <LoaderBox style={{ height: 250 }} />
    </VelorPadded>
    <SectionSeparator />
    <VelorPadded horizontalOnly useFlex={false}>
      <LoaderBox style={{ height: 14 }} />
      <Spacer.V spacing={4} />
      <LoaderBox style={{ height: 130 }} />
    </VelorPadded>
  </>
);
