import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';
import { Carousel } from './Carousel';
import { ProgressCheckMarks, ProgressDots, ProgressHeader } from './ProgressHeader';

const funds = ['Cash', 'Bonds', 'Stocks'];

const Card = ({ title }: { title: string }) => (
  <View
    style={{
      flex: 1,
      height: 120,
      margin: 6,
      padding: 16,
      borderRadius: 4,
      backgroundColor: useColor('surface.accent'),
    }}
  >
    <VelorText.Heading3>{title}</VelorText.Heading3>
  </View>
);

type Props = Partial<Parameters<typeof Carousel<string>>[0]>;

const carousel = (props: Props) =>
  function Cards() {
    return (
      <View style={{ marginHorizontal: -20 }}>
        <Carousel data={funds} showPagination renderCard={({ item }) => <Card title={item} />} {...props} />
      </View>
    );
  };

const Progress = () => (
  <View style={{ gap: 20, alignItems: 'center' }}>
    <ProgressDots total={4} current={2} />
    <ProgressDots total={4} current={2} onlyFillCurrent variant="dark" />
    <ProgressCheckMarks total={5} current={3} />
    <View style={{ width: '100%' }}>
      <ProgressHeader pageCount={4} current={2} onBack={() => {}} />
    </View>
  </View>
);

const CustomFooter = ({ item }: { item?: string }) => <VelorText.BodyTwo centered>More about {item}</VelorText.BodyTwo>;

export const examples = {
  Whole: carousel({ CustomFooter }),
  Looping: carousel({ scaleFactor: 0.8, inactiveSlideScale: 0.9, carouselProps: { loop: true, firstItem: 1 } }),
  Checked: carousel({ scaleFactor: 0.8, progressCheckMarks: true, carouselProps: { activeSlideAlignment: 'start' } }),
  Progress,
};
