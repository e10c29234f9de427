/*
 * Sample renderings of the app bar rows, collected in `examples` under one key per sample.
 * Handlers do nothing and the right-hand elements are shared constants, so a sample differs from
 * its neighbours only in the row and its texts. Each entry is a function, so its elements are
 * created when it is called, not when the module loads.
 */
import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { ThemeContext } from '../../foundations/theme/Context';
import { AppBar } from './AppBar';

const nothing = () => {};
const help = <AppBar.NeedHelpElement onPress={nothing} />;
const cta = <AppBar.CTA text="Edit" onPress={nothing} />;

export const examples = {
  BackRow: () => <AppBar.BackRow onBackPress={nothing} CTA={help} />,
  ConnectedBackRow: () => <AppBar.ConnectedBackRow CTA={help} />,
  CloseRow: () => <AppBar.CloseRow onClosePress={nothing} CTA={help} />,
  MultiRow: () => <AppBar.MultiRow title="Linked banks" subtitle="Two accounts" CTA={cta} BackRowCTA={help} />,
  LongTitle: () => <AppBar.MultiRow title="Tell us where your retirement savings are now" CTA={cta} />,
  BlankMultiRow: () => <AppBar.BlankMultiRow title="Linked banks" />,
  CloseMultiRow: () => <AppBar.CloseMultiRow title="Linked banks" onClosePress={nothing} />,
  CompactRow: () => <AppBar.CompactRow title="Linked banks" CTA={cta} />,
  CompactTitleBackRow: () => <AppBar.CompactTitleBackRow title="Linked banks" />,
  // The share icon of this row is filled with white, so the sample needs a black area behind it to
  // be visible.
  Content: () => (
    <ThemeContext.DarkProvider>
      <View style={{ backgroundColor: 'black' }}>
        <AppBar.Content onShare={nothing} />
      </View>
    </ThemeContext.DarkProvider>
  ),
  LogoRow: () => <AppBar.LogoRow Button={cta} />,
  AppBarExitCTA: () => <AppBar.AppBarExitCTA text="Exit" onPress={nothing} />,
  // The first row has sides of different widths, to show that the title is still centred on the
  // whole row. The second has no left side and a title that has to be cut off.
  CenteredTitleRow: () => (
    <>
      <AppBar.CenteredTitleRow left={<VelorText.BodyTwo>Left</VelorText.BodyTwo>} right={help} title="Individual" />
      <AppBar.CenteredTitleRow right={help} title="A name that is much too long for one row" />
    </>
  ),
};
