import { View } from 'react-native';

import { LoaderBox } from './LoaderBox';
import { SectionListLoader } from './SectionListLoader';

const Boxes = () => (
  <View style={{ gap: 12 }}>
    <LoaderBox style={{ width: 180, height: 40 }} />
    <LoaderBox animated style={{ height: 14 }} />
  </View>
);

const Sections = () => (
  <View style={{ height: 600, marginHorizontal: -20 }}>
    <SectionListLoader />
  </View>
);

export const examples = { Boxes, Sections };
