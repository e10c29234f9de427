import { Children, type ComponentProps, type ReactNode } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { InputColumn } from '../../../design/widgets/inputs/older/InputRows';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { OnboardAppBar } from './OnboardAppBar';

type AnswerFormProps = Omit<ComponentProps<typeof SimplePage>, 'Body' | 'title' | 'AppBar'> & {
  title: string;
  /** Hides the progress bar, for questions that are no step of their own. */
  withoutJourney?: boolean;
  errors?: string[];
  children: ReactNode;
};

/** Page for personal answers, which are excluded from session recordings. */
export const AnswerForm = ({ title, withoutJourney = false, errors, children, ...page }: AnswerFormProps) => (
  <SimplePage
    {...page}
    title={title}
    AppBar={withoutJourney ? undefined : <OnboardAppBar.MultiRowBack title={title} />}
    Body={
      <FullStoryView exclude>
        <InputColumn errors={errors}>{Children.toArray(children)}</InputColumn>
      </FullStoryView>
    }
  />
);
