import { StyleSheet, View } from 'react-native';

import { goToAskVelorAnythingFeed } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { useAskVelorFeedQuery } from '../../../graphql/generated/operations';
import { SwiperHeader } from '../inbox/SwiperHeader';
import { AskVelorList } from '../shared/questions/AskVelorList';
import { toAskVelorThread } from '../shared/questions/askVelorThread';
import { FEED } from './feed.data';
import { MivoTerminalCard } from './MivoTerminalCard';

const MAX_CHECKED = 5;
const MAX_SHOWN = 2;

/** The last two questions that were answered. */
export const MivoSwiper = () => {
  const dispatch = useDispatch();
  const { data, loading } = useAskVelorFeedQuery({ variables: FEED });
  const inbox = data?.AskVelorAnything?.inbox;
  if (!inbox) return loading ? <Spinner height={100} /> : null;
  const threads = inbox
    .slice(0, MAX_CHECKED)
    .flatMap((item) => toAskVelorThread(item) ?? [])
    .slice(0, MAX_SHOWN);
  return (
    <View style={styles.swiper}>
      <SwiperHeader
        title="Ask Velor Anything"
        ctaLabel="View All"
        onPress={() => dispatch(goToAskVelorAnythingFeed())}
      />
      <Spacer.V spacing={3} />
      <AskVelorList takes={threads} fullScreenView={false} variant="preview" />
      {threads.length < MAX_SHOWN && (
        <>
          <MivoTerminalCard />
          <Spacer.V spacing={4} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ swiper: { paddingHorizontal: 20 } });
