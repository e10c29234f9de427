/*
 * Pairs a title line that stays visible with content that unfolds below it. The row owns the
 * expanded state and gives the title line both the state and the function that flips it. Unfolded
 * content is either a breakdown with totals or an explanatory text, depending on which prop the
 * caller sets.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { GrossTotal } from './GrossTotal';
import { LineItem } from './LineItem';
import { TitleRow } from './TitleRow';
import type { ExpandedText, Expenses } from './types';

type RowProps = Pick<Expenses, 'grossTotal' | 'reimbursement' | 'valueLabel'> & {
  label?: string | null;
  value?: string | null;
  subRows?: Expenses['breakdown'];
  expandedText?: ExpandedText | null;
};

/** Row that unfolds its breakdown or an explanation. */
export const StrategyExpensesRow = ({ grossTotal, reimbursement, ...row }: RowProps) => {
  const track = useTrackEvent();
  const [expanded, setExpanded] = useState(false);
  // Read from the rest object, which also goes whole to the title line. The gross amounts were
  // taken out of it because only the unfolded part needs them.
  const { label, value, subRows, expandedText } = row;
  const flip = () => {
    // Reads the state before the change, so only unfolding is tracked. Opening and then closing
    // the row sends one event.
    if (!expanded) void track('strategy-expenses-drawer-dropdown-pressed', { rowLabel: label });
    setExpanded(!expanded);
  };
  // Takes the first non-empty disclaimer among the lines. For disclaimers null, 'A' and 'B' the
  // result is 'A'.
  const disclaimer = subRows?.find((line) => line.disclaimer)?.disclaimer;
  return (
    <View>
      <TitleRow {...row} expanded={expanded} handleDropdownPress={flip} />
      {expanded && subRows && (
        <>
          <Spacer.V spacing={3} />
          {subRows.map((line, index) => (
            <LineItem key={index} label={line.label} value={line.value ?? ''} />
          ))}
          <GrossTotal grossTotal={grossTotal} reimbursement={reimbursement} />
          <LineItem isTotal label="Total" value={value ?? ''} />
          {Boolean(disclaimer) && <VelorText.Caption>{disclaimer}</VelorText.Caption>}
        </>
      )}
      {expanded && expandedText && (
        <>
          <Spacer.V spacing={3} />
          <VelorText.BodyOne>{expandedText.mainText}</VelorText.BodyOne>
          <Spacer.V spacing={2} />
          <VelorText.BodyTwo color="text.secondary">{expandedText.disclaimer}</VelorText.BodyTwo>
        </>
      )}
    </View>
  );
};
