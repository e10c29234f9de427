import { useEffect, useState } from 'react';
import { Linking, ScrollView, View } from 'react-native';

import { Spacer } from '../design/foundations/layout/Spacer';
import { loadFonts } from '../design/foundations/text/loadFonts';
import { VelorText } from '../design/foundations/text/Text';
import { useColor } from '../design/foundations/theme/colors';
import { Surroundings } from '../design/testing/Surroundings';
import { examplesOf, families } from './families';

const { pathname, search } = window.location;
const family = pathname.split('/')[2];
const shown = family === 'all' ? families : [family ?? []].flat();
const options = new URLSearchParams(search);
const only = options.get('only');

const Contents = () =>
  families.map((name) => (
    <VelorText.BodyOne key={name} onPress={() => Linking.openURL(`/gallery/${name}${search}`)}>
      {name}
    </VelorText.BodyOne>
  ));

const Family = ({ name }: { name: string }) => {
  const examples = Object.entries(examplesOf(name) ?? {}).filter(([title]) => !only || title === only);
  if (!examples.length) return <VelorText.BodyOne>There is nothing here.</VelorText.BodyOne>;
  return examples.map(([title, Example]) => (
    <View key={title}>
      {!only && <VelorText.Caption color="text.tertiary">{title}</VelorText.Caption>}
      <Spacer.V spacing={3} />
      <Example />
      <Spacer.V spacing={6} />
    </View>
  ));
};

const Page = () => (
  <ScrollView style={{ flex: 1, backgroundColor: useColor('surface.background') }} contentContainerStyle={styles.page}>
    {shown.length ? shown.map((name) => <Family key={name} name={name} />) : <Contents />}
  </ScrollView>
);

/**
 * Gallery of all widgets. /gallery lists the families, /gallery/text?mode=dark&look=fendo shows one family in one mode
 * and look, only=Inline shows a single example, and /gallery/all shows everything.
 */
export const GalleryPage = () => {
  const [ready, setReady] = useState(false);
  useEffect(() => void loadFonts().finally(() => setReady(true)), []);
  return (
    <Surroundings
      mode={options.get('mode') === 'dark' ? 'dark' : 'light'}
      look={options.get('look') === 'fendo' ? 'fendo' : 'vdl'}
    >
      {ready && <Page />}
    </Surroundings>
  );
};

const styles = { page: { padding: 20 } };
