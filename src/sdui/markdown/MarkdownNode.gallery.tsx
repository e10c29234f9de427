import { VelorText } from '../../design/foundations/text/Text';
import { SduiSurroundings } from '../testing/SduiSurroundings';
import { MarkdownNode } from './MarkdownNode';

const text = 'Cash earns **4.2 %**. [How?](uiaction://how) Or read [the terms](https://example.com/terms).';

export const examples = {
  InOneStyle: () => (
    <SduiSurroundings>
      <MarkdownNode actions={{ how: { __typename: 'OpenRichTextDrawerUiAction', richText: null } }}>
        {text}
      </MarkdownNode>
    </SduiSurroundings>
  ),
  Caption: () => (
    <SduiSurroundings>
      <MarkdownNode TextComponent={VelorText.Caption}>{text}</MarkdownNode>
    </SduiSurroundings>
  ),
};
