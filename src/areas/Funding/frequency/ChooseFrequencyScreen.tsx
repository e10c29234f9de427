/*
 * Lets the user pick how often a deposit repeats and writes the result into the funding flow on
 * save. The recurrence already in the store seeds a choice, edits change just that choice, and
 * saving converts it to the stored shape before the caller's onSave runs. The screen wraps this
 * picker in a page and uses onSave to open the next screen of the flow.
 */
import type { StoreState } from '../../../core/store/types';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { RecurringSchedule } from '../../Banks/shared/schedule/RecurringSchedule';
import { FrequencyOption, getFrequency } from '../shared/frequency';
import type { FundingRecurrence } from '../shared/fundingState';
import { getNextRecurringValue } from '../shared/readState';
import { useFlowMemory } from '../shared/useFlowMemory';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

type Choice = { frequency: FrequencyOption; days: number[]; selectedDayOfWeek: string };

/**
 * Converts a choice to the stored shape and keeps just the fields its frequency uses. Monthly with
 * days [1, 15] gives style 'days' and drops the weekday, biweekly with 'Friday' gives style
 * 'interval', intervalCount 2 and dayOfWeek 'Friday', and one-time gives false in place of a
 * recurrence.
 */
const scheduleOf = ({ frequency, days, selectedDayOfWeek: dayOfWeek }: Choice): FundingRecurrence | false => {
  const destinationType = 'custom';
  if (frequency === FrequencyOption.MONTHLY) return { style: 'days', days, destinationType };
  if (frequency === FrequencyOption.ONETIME) return false;
  // Whatever is not monthly, one-time or biweekly ends up as every single week, so a new
  // FrequencyOption member would be stored as weekly until it gets a case of its own.
  const intervalCount = frequency === FrequencyOption.BIWEEKLY ? 2 : 1;
  return { style: 'interval', intervalCount, intervalPeriod: 'week', destinationType, dayOfWeek };
};

/**
 * Without a stored recurrence the picker starts with no days and Monday. The ?? operator keeps a
 * stored empty day list as it is.
 */
const begin = ({ fundingV3: { recurring } }: StoreState): Choice => ({
  frequency: getFrequency(recurring),
  days: recurring?.days ?? [],
  selectedDayOfWeek: recurring?.dayOfWeek ?? 'Monday',
});

/** Chooses how often a deposit repeats. Stored in the flow only when saved. */
export const ChooseInvestmentFrequency = ({ onSave }: { onSave: (choice: Choice) => void }) => {
  const { state, setState } = useFundingFlowContext();
  const [choice, remember] = useFlowMemory(begin);
  return (
    <RecurringSchedule
      selectedFrequency={choice.frequency}
      setSelectedFrequency={(frequency) => remember({ frequency })}
      selectedDays={choice.days}
      setSelectedDays={(days) => remember({ days })}
      selectedDayOfWeek={choice.selectedDayOfWeek}
      setSelectedDayOfWeek={(selectedDayOfWeek) => remember({ selectedDayOfWeek })}
      showOneTimeOption={!state.flow?.forceRecurring}
      onSave={() => {
        // The flow state is set before onSave is called, because on the screen below that callback
        // already leads to the next screen.
        setState(getNextRecurringValue(scheduleOf(choice)));
        onSave(choice);
      }}
    />
  );
};

export const ChooseFrequencyScreen = () => {
  const { openNextScreen } = useFundingFlowContext();
  return (
    <PageContainer name="FundingV3/ChooseFrequency">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.ConnectedBackRow />
          <AppBar.TitleRow title="Choose Investment Frequency" />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <Spacer.V spacing={4} />
          <ChooseInvestmentFrequency onSave={() => void openNextScreen()} />
          <Spacer.V spacing={5} />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};
