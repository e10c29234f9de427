import { useDispatch } from '../../../../core/store/hooks';
import { validateRule } from '../../../../sdui/form/logic/rules';
import type { FormValues } from '../../../../sdui/form/types';
import type { UiAction } from '../../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { mergeJson } from '../../../../utils/json';
import { loadMenu } from '../../../Offerings/shared/loadMenu';
import { onboardV2 } from '../onboardV2';
import type { ChapterParams } from '../steps';

const OFFERING = 'VelorOfferingScreen';

/** Runs the first exit action whose rule matches the answers, or else continues with the next step. */
export const useExitStep = ({ formSchema, validationSchema }: ChapterParams) => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const openNextStep = () => dispatch(onboardV2.continue());

  return async (answers: FormValues): Promise<unknown> => {
    const chosen = formSchema.chapterExitActions?.find(
      ({ rule }) => !rule || validateRule(rule, answers, validationSchema),
    );
    const action = chosen?.action as UiAction | null | undefined;
    if (!action) return openNextStep();
    if (action.__typename !== 'NavigateToScreenUiAction' || action.destination?.screenId !== OFFERING) {
      return handleUiAction(action);
    }
    const velorMenuFundingFlowData = await loadMenu().catch(() => undefined);
    if (!velorMenuFundingFlowData) return openNextStep();
    const params = {
      ...mergeJson(action.destination.params),
      velorMenuFundingFlowData,
      onSelect: () => void openNextStep(),
    };
    return handleUiAction({ ...action, destination: { ...action.destination, params } });
  };
};
