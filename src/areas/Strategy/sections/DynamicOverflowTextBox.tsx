/*
 * Shows a text in full, counts its lines once laid out, and collapses it behind a toggle if there
 * are more than allowed.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, Platform } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';

/**
 * Has to match the rendered line height on the web, or the count is off: a height of 110 gives 5
 * lines.
 */
const LINE_HEIGHT = 22;

/** Paragraph that collapses to a number of lines when it is longer. */
const DynamicOverflowTextBox = ({ body, maxLines }: { body: string; maxLines: number }) => {
  const [isOverflowing, setIsOverflowing] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  // Only ever sets the flag. With a limit of 3, a text of 5 lines collapses and is then measured
  // as 3; clearing the flag at that point would expand it again.
  const checkOverflow = (lines: number) => {
    if (lines > maxLines) setIsOverflowing(true);
  };
  // Browsers report the height of a text, but not its lines.
  const measure =
    Platform.OS === 'web'
      ? {
          onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
            checkOverflow(Math.round(nativeEvent.layout.height / LINE_HEIGHT)),
        }
      : {
          onTextLayout: ({ nativeEvent }: { nativeEvent: { lines: unknown[] } }) =>
            checkOverflow(nativeEvent.lines.length),
        };
  // Placed after the hooks, which must run on each render.
  if (!body) return null;
  return (
    <>
      <VelorText.BodyOne numberOfLines={isOverflowing && !isExpanded ? maxLines : undefined} {...measure}>
        {body}
      </VelorText.BodyOne>
      {isOverflowing && (
        <>
          <Spacer.V spacing={2} />
          <VelorText.BodyTwo color="text.secondary" onPress={() => setIsExpanded(!isExpanded)}>
            <VelorUnderline>{isExpanded ? 'Show less' : 'Show more'}</VelorUnderline>
          </VelorText.BodyTwo>
        </>
      )}
    </>
  );
};

export default DynamicOverflowTextBox;
