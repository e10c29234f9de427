import { View } from 'react-native';

import { LoaderBox } from './LoaderBox';
import { LoadingComponent } from './LoadingComponent';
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

const Page = () => (
  <View style={{ height: 500, margin: -20 }}>
    <LoadingComponent />
  </View>
);

export const examples = { Boxes, Sections, Page };
