import { useState } from 'react';

import { VelorText } from '../../foundations/text/Text';
import { List } from './List';
import { ListItem } from './ListItem';

const press = () => {};

const Texts = () => (
  <List useTopLine>
    <ListItem.Text title="Documents" onPress={press} />
    <ListItem.Text title="Bank accounts" subtitle="2 linked" onPress={press} />
    <ListItem.Text title="Support" iconText="Contact Us" onPress={press} />
    <ListItem.Text overline="New" title="Rewards" subtitle="Invite a friend" highlightTitle onPress={press} />
    <ListItem.Text title="Not possible yet" disabled />
    <ListItem.Overline header="Step 1" title="Tell us about you" subtitle="Two minutes" />
    <ListItem.Numbered index={1} title="Open an account" subtitle="Free of charge" />
    <ListItem.Pencil title="Ada Lovelace" subtitle="Name" onPress={press} />
    <ListItem.Check title="Identity" subtitle="Verified" />
    <ListItem.Avatar title="Ada" avatar={<VelorText.Caption>AL</VelorText.Caption>} onPress={press} />
    <ListItem.Info title="Fees" subtitle="Once a month">
      <VelorText.BodyOne>All about fees.</VelorText.BodyOne>
    </ListItem.Info>
    <ListItem.InfoPress title="Interest" onPress={press} />
    <ListItem.Trigger title="Trigger" active onPress={press} />
  </List>
);

const Bullets = () => (
  <>
    <ListItem.Bullet noSpacing title="No account minimum" />
    <ListItem.Bullet title="Cancel whenever you like" subtitle="Without a fee" />
  </>
);

const Values = () => (
  <List useDivider={-1}>
    <ListItem.Basic left="Individual" right={<VelorText.BodyTwo color="text.secondary">$1,000.50</VelorText.BodyTwo>} />
    <ListItem.Money title="Cash" amount={1234.5} subtitle="Available today" />
    <ListItem.Money title="Total" amount={-20} highlighted highlightValue />
    <ListItem.Performance title="Stocks" subtitle="Since January" percent={0.1234} onPress={press} />
    <ListItem.Performance title="Bonds" percent={-0.05} short />
  </List>
);

/** Bars that start in the middle and show gains and losses. */
const Bars = () => (
  <>
    <ListItem.BarPerformance
      title="Real estate and more"
      percent={0.12}
      widthPercent={50}
      offsetPercent={50}
      barColor="#5E8BFF"
    />
    <ListItem.BarPerformance title="Bonds" percent={-0.05} widthPercent={20} offsetPercent={30} barColor="#DFE8FF" />
  </>
);

const Details = () => (
  <>
    <ListItem.Detail field="Account" value="Individual" />
    <ListItem.DetailWithFormatting field="Total" value="$500.00" fontweight="bold" />
    <ListItem.DetailWithInfoDrawer
      field="Arrives"
      value="Friday"
      drawer={{ header: 'When it arrives', body: 'Banks need up to three days.' }}
    />
    <ListItem.GridRow>
      <ListItem.GridItem title="Opened" subtitle="2024" />
      <ListItem.GridItem title="Owner" subtitle="Ada" />
    </ListItem.GridRow>
    <ListItem.GridFull header="Address" title="1 Main Street" subtitle="Springfield" />
  </>
);

const Choices = () => {
  const [on, setOn] = useState(true);
  const [open, setOpen] = useState(true);
  return (
    <List>
      <ListItem.Switch title="Notifications" subtitle="By mail" value={on} onChange={setOn} />
      <ListItem.Switch title="Face recognition" disabled />
      <ListItem.Selectable title="Past month" selected={on} onPress={() => setOn(!on)} />
      <ListItem.Selectable title="Past year" selected={!on} onPress={() => setOn(!on)} />
      <ListItem.Accordion title="Questions" expanded={open} onPress={() => setOpen(!open)}>
        <VelorText.BodyTwo>And their answers.</VelorText.BodyTwo>
      </ListItem.Accordion>
    </List>
  );
};

export const examples = { Texts, Bullets, Values, Bars, Details, Choices };
