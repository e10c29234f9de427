import { VelorBold, VelorCallout, VelorHighlight, VelorParagraph, VelorText, VelorUnderline } from './Text';

const Variants = () =>
  Object.entries(VelorText).map(([name, Variant]) => (
    <Variant key={name}>{name.startsWith('Money') ? '$12,345.67' : `${name} Figures`}</Variant>
  ));

const Inline = () => (
  <VelorParagraph>
    <VelorText.BodyOne>
      Plain, <VelorBold>bold</VelorBold>, <VelorUnderline>underlined</VelorUnderline>,{' '}
      <VelorHighlight>highlighted</VelorHighlight>, <VelorCallout>called out</VelorCallout>
    </VelorText.BodyOne>
    <VelorText.Caption centered>Centred in a second paragraph</VelorText.Caption>
  </VelorParagraph>
);

export const examples = { Variants, Inline };
