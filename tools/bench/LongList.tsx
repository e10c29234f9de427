import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';

import { Surroundings } from '../../src/design/testing/Surroundings';
import { SelectableOptionList } from '../../src/design/widgets/select/SelectableOptionList';

const options = Array.from({ length: 1000 }, (_, place) => ({
  title: `Row ${place}`,
  subtitle: 'With a second line',
  value: place,
  isSelected: false,
}));

const List = () => {
  const { navigate } = useNavigation();
  return (
    <SelectableOptionList
      options={options}
      onSelectionChanged={() => navigate('Cover' as never)}
      overrideFlatListProps={{ testID: 'list', style: { height: 700 } }}
    />
  );
};

const Cover = () => <Text>Another page</Text>;

const Stack = createNativeStackNavigator();

/** A long list, and a page that can cover it. */
export const LongList = () => (
  <Surroundings>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Cover" component={Cover} />
      </Stack.Navigator>
    </NavigationContainer>
  </Surroundings>
);
