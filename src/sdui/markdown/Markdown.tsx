import { type ComponentType, type PropsWithChildren, type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { InlineText, VelorText } from '../../design/foundations/text/Text';
import { ErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import { MarkdownView, type MarkdownRules } from './MarkdownView';
import { createRules } from './rules';

type TextComponent = ComponentType<PropsWithChildren<{ centered?: boolean }>>;

type MarkdownProps = {
  /** Anything other than a string is rendered unchanged. */
  children?: ReactNode;
  /** Values for {{key}} placeholders. Only the first occurrence is replaced. */
  textVariables?: Record<string, unknown>;
  /** Text component for normal text. */
  baseTextComponent?: TextComponent;
  center?: boolean;
  /** Renders headings three levels smaller. */
  isMobile?: boolean;
  /** Space between list items, in grid units. */
  listItemSpacing?: number;
  style?: StyleProp<ViewStyle>;
  /** Logs the parsed text. */
  debug?: boolean;
};

const { Heading1, Heading2, Heading3, SubtitleOne, SubtitleTwo } = VelorText;
const headings = [Heading1, Heading2, Heading3, Heading3, SubtitleOne, SubtitleTwo];

const Secondary: TextComponent = (props) => <VelorText.BodyOne {...props} color="text.secondary" />;

const fillIn = (text: string, variables: Record<string, unknown> = {}) =>
  // A function, because `replace` would interpret "$&" in a string.
  Object.entries(variables).reduce((filled, [key, value]) => filled.replace(`{{${key}}}`, () => String(value)), text);

type Options = Required<Pick<MarkdownProps, 'baseTextComponent' | 'center' | 'isMobile' | 'listItemSpacing'>>;

const useRules = ({ baseTextComponent: Base, center, isMobile, listItemSpacing }: Options, width: number) =>
  useMemo<MarkdownRules>(() => {
    const Text = ({ children }: PropsWithChildren) => <Base centered={center}>{children}</Base>;
    return {
      ...createRules({ Text, ItemText: Base === Secondary ? InlineText : Text, width, listItemSpacing }),
      renderHeading: (level, content) => {
        const Heading = headings[isMobile && level <= 3 ? level + 2 : level - 1] ?? SubtitleTwo;
        return <Heading centered={center}>{content}</Heading>;
      },
    };
  }, [Base, center, isMobile, listItemSpacing, width]);

const failure = (
  <View style={{ flexGrow: 1 }}>
    <VelorText.BodyOne color="text.secondary">Error occurred while reading content.</VelorText.BodyOne>
  </View>
);

/** Markdown text from the service in the app's text styles. */
export const Markdown = ({
  children,
  textVariables,
  baseTextComponent = Secondary,
  center = false,
  isMobile = false,
  listItemSpacing = 0,
  style,
  debug = false,
}: MarkdownProps) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  const rules = useRules({ baseTextComponent, center, isMobile, listItemSpacing }, width);
  return (
    <View style={style} onLayout={onLayout}>
      <ErrorBoundary fallback={failure} tags={{ feature: 'markdown', service: 'Components' }}>
        {typeof children === 'string' ? (
          <MarkdownView text={fillIn(children.trim(), textVariables)} rules={rules} padLast debug={debug} />
        ) : (
          children
        )}
      </ErrorBoundary>
    </View>
  );
};
