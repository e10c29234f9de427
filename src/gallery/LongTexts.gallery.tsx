import { View } from 'react-native';

import { Spacer } from '../design/foundations/layout/Spacer';
import { VelorText } from '../design/foundations/text/Text';
import { AppBar } from '../design/widgets/app-bar/AppBar';
import { Button } from '../design/widgets/buttons/Button';
import { Buttons } from '../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../design/widgets/drawer/Drawer';
import { AlertCallout } from '../design/widgets/feedback/AlertCallout';
import { Input, InputErrorText, InputLabel } from '../design/widgets/inputs/Input';
import { TextInputV2_DEPRECATED } from '../design/widgets/inputs/older/TextInput';
import { List } from '../design/widgets/list/List';
import { ListItem } from '../design/widgets/list/ListItem';
import { SelectableOptionList } from '../design/widgets/select/SelectableOptionList';
import { ServerAtomRenderer } from '../sdui/atoms/ServerAtomRenderer';
import type { Atoms } from '../sdui/atoms/types';
import { Markdown } from '../sdui/markdown/Markdown';
import { SduiSurroundings } from '../sdui/testing/SduiSurroundings';

const account = 'Maximiliana Featherstonehaugh-Cholmondeley Traditional IRA';
const bank = 'First Farmers and Merchants Savings Bank of Minnesota (…4821)';
const sentence = 'What you sell is paid out once the market has closed and the trades have settled, within two days.';
const millions = 12_345_678.9;

const Details = () => (
  <List>
    <ListItem.Detail field="From" value={bank} />
    <ListItem.Detail field="Estimated date of arrival at your bank" value="Wednesday, September 23, 2026" />
    <ListItem.DetailWithFormatting field="To" value={account} fontweight="bold" />
    <ListItem.DetailWithInfo field="Expected yearly distribution of your strategies" value="$1,234,567.89" />
    <ListItem.DetailWithInfo field="Fee" value={sentence} />
  </List>
);

const Rows = () => (
  <List>
    <ListItem.Basic left={account} right="Verified" />
    <ListItem.Basic left="Note" right={sentence} />
    <ListItem.Money title={account} amount={millions} subtitle={sentence} />
    <ListItem.Text title={account} subtitle={sentence} onPress={() => {}} />
    <ListItem.Text title={account} iconText="Contact Us" onPress={() => {}} />
    <ListItem.Performance title={account} subtitle={bank} percent={-0.1234} onPress={() => {}} />
    <ListItem.Numbered index={12} title={sentence} subtitle={bank} />
    <ListItem.Bullet title={sentence} />
    <ListItem.Switch title={account} subtitle={sentence} value />
    <ListItem.Selectable title={account} selected />
    <ListItem.Pencil title={account} subtitle={bank} />
    <ListItem.Info title={account} subtitle={sentence}>
      <Drawer.Text>{sentence}</Drawer.Text>
    </ListItem.Info>
  </List>
);

const Bars = () => (
  <View>
    <AppBar.CompactRow title={account} CTA={<AppBar.CTA text="Help" onPress={() => {}} />} />
    <AppBar.CompactTitleBackRow title={account} />
    <AppBar.MultiRow title={account} subtitle={sentence} />
  </View>
);

const label = 'Agree to the terms and open the account for Maximiliana';

const Labels = () => (
  <View style={{ gap: 12 }}>
    <Button>{label}</Button>
    <VDLButton variant="primary" text={label} />
    <VDLButton variant="secondary" text={label} />
    <Buttons.Primary active text={label} />
    <Buttons.Alternate text={label} />
  </View>
);

const Fields = () => (
  <View>
    <TextInputV2_DEPRECATED label="Name as on your card" defaultValue={account} errorText={sentence} />
    <Spacer.V spacing={4} />
    <Input isInvalid placeholder={bank}>
      <InputLabel>Bank</InputLabel>
      <InputErrorText>{sentence}</InputErrorText>
    </Input>
  </View>
);

const Options = () => (
  <SelectableOptionList
    options={[account, bank].map((title, place) => ({
      title,
      subtitle: sentence,
      value: place,
      isSelected: !place,
    }))}
    onSelectionChanged={() => {}}
  />
);

const Notices = () => <AlertCallout variant="WARNING" message={sentence} />;

const photo = {
  __typename: 'AtomImage',
  aspectRatio: 1.5,
  image: { assetUri: { __typename: 'ImageAssetUriDefault', default: '/pictures/photo/harbor.png' } },
};
const action = { __typename: 'OpenRichTextDrawerUiAction', richText: { json: { nodeType: 'document', content: [] } } };
const cta = (text: string) => ({ __typename: 'AtomCTA', labeledAction: { text, action } });
const atomText = (text: string) => ({ __typename: 'AtomText', text });

const AtomRows = () => (
  <SduiSurroundings>
    <View style={{ gap: 12 }}>
      {[
        [photo, photo],
        [cta('Read what we think'), cta('Not now')],
        [atomText(account), atomText(bank)],
      ].map((atoms, place) => (
        <ServerAtomRenderer key={place} atoms={[{ __typename: 'AtomRow', atoms }] as Atoms} />
      ))}
    </View>
  </SduiSurroundings>
);

const Clauses = () => <Markdown>{`11. ${sentence}\n12. ${sentence}`}</Markdown>;

const Explanation = () => {
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <>
      <VelorText.Button onPress={toggle}>Open a long explanation</VelorText.Button>
      <Drawer.Short show={isOpen} onDismiss={toggle} footer={<Buttons.Alternate text="Dismiss" onPress={toggle} />}>
        {Array.from({ length: 16 }, (_, place) => (
          <Drawer.Text key={place}>{`${place + 1}. ${sentence}`}</Drawer.Text>
        ))}
      </Drawer.Short>
    </>
  );
};

/** Examples with unusually long texts and amounts. */
export const examples = { Details, Rows, Bars, Labels, Fields, Options, Notices, AtomRows, Clauses, Explanation };
