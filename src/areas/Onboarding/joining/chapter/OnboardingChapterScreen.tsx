import { useEffect, useEffectEvent } from 'react';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useQuery } from '../../../../graphql/hooks';
import { useNavigationFocus } from '../../../../navigation/hooks';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { JsonForm } from '../../../../sdui/form/JsonForm';
import type { FormStep, FormValues } from '../../../../sdui/form/types';
import { VelorMenuTransferScreen_Query } from '../../../Offerings/shared/offeringsMenu';
import { AddressRecommendation } from '../addressChoice/AddressRecommendation';
import { useGoToNextStep } from '../addressChoice/useGoToNextStep';
import { DuplicateModal } from '../DuplicateModal';
import { onboardV2 } from '../onboardV2';
import { changeChapter, isAccepted } from '../onboardV2State';
import type { ChapterParams } from '../steps';
import { submitChapter } from './submitChapter';
import { useExitStep } from './useExitStep';

const renderStepContent = ({ stepId }: FormStep) =>
  stepId === 'OnboardAddressRecommendation' ? <AddressRecommendation /> : null;

const Chapter = (params: ChapterParams) => {
  const { opening, formSchema, validationSchema, values } = params;
  const dispatch = useDispatch();
  const memory = useSelector(({ onboardV2: { chapter } }) => (chapter?.opening === opening ? chapter : undefined));
  const isContinuing = useSelector((state) => state.onboardV2.isFetchingOnboardingState);
  const isFocused = useNavigationFocus();
  const exitStep = useExitStep(params);
  const submission = memory?.submission;

  const leave = async (answers: FormValues) => {
    dispatch(changeChapter({ opening, submission: 'leaving' }));
    await logFailure(exitStep(answers), 'What follows a chapter could not be opened');
    dispatch(changeChapter({ opening, submission: 'left' }));
  };
  const complete = (answers: FormValues) =>
    memory && isAccepted(memory) ? leave(answers) : dispatch(submitChapter(params, answers));

  // The response can arrive behind the lock or another page.
  const isDue = isFocused && submission === 'accepted';
  const leaveAutomatically = useEffectEvent(() => void leave(memory?.form?.values ?? {}));
  useEffect(() => {
    if (isDue) leaveAutomatically();
  }, [isDue]);

  return (
    <>
      <JsonForm
        title={formSchema.title ?? undefined}
        questions={formSchema.steps ?? []}
        schema={validationSchema}
        initialValues={values}
        memory={memory?.form}
        onChange={(form) => dispatch(changeChapter({ opening, form }))}
        loading={submission === 'sending' || submission === 'leaving' || isContinuing}
        onComplete={(answers) => void complete(answers)}
        onBack={(position) => position === 0 && dispatch(onboardV2.exit())}
        handleNext={useGoToNextStep(opening)}
        renderStepContent={renderStepContent}
      />
      <DuplicateModal
        isOpen={submission === 'duplicate'}
        setIsOpen={(isOpen) => !isOpen && dispatch(changeChapter({ opening, submission: undefined }))}
      />
    </>
  );
};

export const OnboardingChapterScreen = ({ navigation }: ScreenProps<'OnboardingChapter'>) => {
  const params = navigation.state.params;
  // Preload: an offering can follow the chapter.
  useQuery(VelorMenuTransferScreen_Query);
  return (
    <FullStoryView fillParent name="OnboardingV2" style={{ backgroundColor: useColor('surface.background') }}>
      {params?.formSchema && <Chapter key={params.opening} {...params} />}
    </FullStoryView>
  );
};
