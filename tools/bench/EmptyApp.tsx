import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { SetContextLink } from '@apollo/client/link/context';
import { RetryLink } from '@apollo/client/link/retry';
import { ApolloProvider } from '@apollo/client/react';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import UploadHttpLink from 'apollo-upload-client/UploadHttpLink.mjs';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { FlatList, Modal, Pressable, ScrollView, Text, TextInput } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Path, Svg } from 'react-native-svg';
import { Provider, useSelector } from 'react-redux';

import { loadFonts } from '../../src/design/foundations/text/loadFonts';
import { useConfigQuery } from '../../src/graphql/generated/operations';
import { lazyComponent } from '../../src/utils/lazyComponent';

// Baseline for measuring the app: uses each library that the app's start needs once, and has a single page that shows
// one response of the service.

const store = configureStore({ reducer: { title: (title = 'Empty') => title } });
const client = new ApolloClient({
  link: ApolloLink.from([
    new SetContextLink(async () => ({ headers: { id: randomUUID(), token: await AsyncStorage.getItem('token') } })),
    new RetryLink(),
    new UploadHttpLink({ uri: '/graphql', isExtractableFile: (value) => value instanceof File }),
  ]),
  cache: new InMemoryCache(),
});
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const Page = () => {
  const title = useSelector((state: { title: string }) => state.title);
  const { data } = useConfigQuery({ variables: { version: '1' } });
  return (
    <SafeAreaView>
      <ScrollView>
        {data && <Text role="heading">{title}</Text>}
        <Svg width={24} height={24}>
          <Path d="M0 0H24V24Z" />
        </Svg>
        <FlatList data={[1, 2, 3]} renderItem={({ item }) => <Text>{item}</Text>} />
        <Image source={null} />
        <LinearGradient colors={['white', 'black']} />
        <Pressable>
          <TextInput placeholder={Constants.expoConfig?.name} />
        </Pressable>
        <Modal visible={false} />
      </ScrollView>
    </SafeAreaView>
  );
};

const TabPages = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Page" component={Page} />
  </Tabs.Navigator>
);

export const App = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void loadFonts().finally(() => setIsReady(true));
  }, []);
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <ApolloProvider client={client}>
        <SafeAreaProvider>
          <GestureHandlerRootView>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Tabs" component={TabPages} />
              </Stack.Navigator>
            </NavigationContainer>
          </GestureHandlerRootView>
        </SafeAreaProvider>
      </ApolloProvider>
    </Provider>
  );
};

const LongList = lazyComponent(() => import('./LongList'), 'LongList');

/** The app's entry renders this instead of the app. */
export const Gallery = window.location.pathname === '/long-list' ? LongList : undefined;
