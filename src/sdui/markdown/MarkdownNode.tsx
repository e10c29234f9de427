import { type ComponentType, type PropsWithChildren, useMemo } from 'react';
import { View } from 'react-native';

import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { InlineText, VelorText, VelorUnderline } from '../../design/foundations/text/Text';
import { ownValue } from '../../utils/json';
import type { UiAction } from '../uiAction/types';
import { useHandleUiAction } from '../uiAction/uiAction';
import { MarkdownView, type MarkdownRules } from './MarkdownView';
import { createRules } from './rules';

/** Prefix of links that run an action sent with the text. */
const ACTION_LINK = 'uiaction://';

type Actions = Record<string, UiAction | null | undefined>;

const decoded = (key: string) => {
  try {
    return decodeURIComponent(key);
  } catch {
    return key;
  }
};

const findAction = (href: string, actions?: Actions | null): UiAction | null | undefined => {
  if (!href.startsWith(ACTION_LINK)) return { __typename: 'NavigateToExternalLinkUiAction', uri: href };
  const key = href.slice(ACTION_LINK.length);
  return ownValue(actions, key) ?? ownValue(actions, decoded(key));
};

type MarkdownNodeProps = {
  children: string;
  actions?: Actions | null;
  TextComponent?: ComponentType<PropsWithChildren>;
};

/** A short markdown text in one text style. Its links can run actions from the service. */
export const MarkdownNode = ({ children, actions, TextComponent = VelorText.BodyTwo }: MarkdownNodeProps) => {
  const handleUiAction = useHandleUiAction();
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  const rules = useMemo<MarkdownRules>(
    () => ({
      ...createRules({ Text: TextComponent, width }),
      renderText: (_, content) => content,
      renderLink: (href, title, content) => (
        <InlineText onPress={() => handleUiAction(findAction(href, actions))}>
          <VelorUnderline>
            {title}
            {content}
          </VelorUnderline>
        </InlineText>
      ),
    }),
    [TextComponent, width, actions, handleUiAction],
  );
  return (
    <View onLayout={onLayout}>
      <MarkdownView text={children} rules={rules} />
    </View>
  );
};
