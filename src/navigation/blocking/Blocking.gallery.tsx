import type { ComponentType } from 'react';
import { View } from 'react-native';

import { SomethingWentWrong } from '../boundaries/UIErrorBoundary';
import { BlockUserAccountRestricted } from './BlockUserAccountRestricted';
import { Maintenance } from './Maintenance';
import { VersionUpgrade } from './VersionUpgrade';

const asScreen = (Page: ComponentType) =>
  function Screen() {
    return (
      <View style={{ height: 844, margin: -20 }}>
        <Page />
      </View>
    );
  };

export const examples = {
  Maintenance: asScreen(Maintenance),
  VersionUpgrade: asScreen(VersionUpgrade),
  Restricted: asScreen(BlockUserAccountRestricted),
  Failed: asScreen(SomethingWentWrong),
};
