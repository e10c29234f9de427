import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import NetInfo from '@react-native-community/netinfo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { FlatList, Text } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Path, Svg } from 'react-native-svg';
import { Provider, useSelector } from 'react-redux';

import { loadFonts } from '../../src/design/foundations/text/loadFonts';

// The app's libraries around a single page: what the app is measured against.

const store = configureStore({ reducer: { title: (title = 'Empty') => title } });
const client = new ApolloClient({ link: new HttpLink({ uri: '/graphql' }), cache: new InMemoryCache() });
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const Page = () => {
  const title = useSelector((state: { title: string }) => state.title);
  return (
    <SafeAreaView>
      <Text role="heading">{title}</Text>
      <Svg width={24} height={24}>
        <Path d="M0 0H24V24Z" />
      </Svg>
      <FlatList data={[1, 2, 3]} renderItem={({ item }) => <Text>{item}</Text>} />
      <Image source={null} />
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
    return NetInfo.addEventListener(() => {});
  }, []);
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <ApolloProvider client={client}>
        <SafeAreaProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Tabs" component={TabPages} />
            </Stack.Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </ApolloProvider>
    </Provider>
  );
};

/** The app's entry asks for it too. */
export const Gallery = undefined;
