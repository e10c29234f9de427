import { VelorText } from '../../design/foundations/text/Text';
import { Markdown } from './Markdown';

const everything = `
# What it costs
Velor charges **one yearly fee** for each account, _never_ for trades, and __{{amount}}__ at least.
Read the [fee schedule](https://example.com/fees) or ~~call~~ [write to us](mailto:help@example.com).

## **What it covers**
- Trades of every size, also those of a recurring deposit that is split over several strategies
- Advice
  - by message
  - by phone

### How it is charged
1. On the first of the month
2. From your cash ![Coins](/pictures/photo/coins.png)

![A chart](/pictures/photo/harbor.png)

> Past performance is no guarantee of future results.

---

The code \`VELOR\` halves it.
`;

const small = 'Rates are **variable** and may change. See [the terms](https://example.com/terms).';

export const examples = {
  Everything: () => <Markdown textVariables={{ amount: '$1 a month' }}>{everything}</Markdown>,
  Mobile: () => <Markdown isMobile>{'# One\n## Two\n### Three\nText'}</Markdown>,
  Small: () => <Markdown baseTextComponent={VelorText.BodyTwo}>{small}</Markdown>,
  Caption: () => (
    <Markdown baseTextComponent={VelorText.Caption} center>
      {small}
    </Markdown>
  ),
};
