/*
 * Frames an open lever with a title, a back button, the caller's children and a primary button
 * that starts a funding flow. The frame reports its screen name when it appears, reads the general
 * account from the store and adds it to the flow's initial state. Pressing the button dismisses
 * the lever, starts the flow and tracks the tap. Concrete drawers supply only the screen name,
 * flow type, extra flow state and content.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { screen, trackEvent } from '../../../../../core/analytics/facade';
import type { Params } from '../../../../../core/navigation/types';
import { throwErrorSafe } from '../../../../../core/reporting/errors';
import { generalAccountIdSelector, selectAccountFromAccountList } from '../../../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../../../core/store/hooks';
import { Spacer } from '../../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../../design/foundations/text/Text';
import { FocusableHeading, type useHeadingFocus } from '../../../../../design/widgets/basics/FocusableHeading';
import { BackButton } from '../../../../../design/widgets/buttons/BackButton';
import { Buttons } from '../../../../../design/widgets/buttons/older/Buttons';
import { startFundingFlow } from '../../../../Funding/shared/startFundingFlow';

export interface LeverViewProps {
  headingRef: ReturnType<typeof useHeadingFocus>;
  onDismiss: () => void;
  title?: string | null;
  body?: string | null;
  action?: { text: string | null } | null;
}

/**
 * Body is left out because each drawer places that text itself, within the children.
 */
interface FrameProps extends PropsWithChildren<Omit<LeverViewProps, 'body'>> {
  screenName: string;
  flowType: string;
  /** Initial state of the flow besides the account, which every flow gets. */
  flowState?: Params;
}

/** Open lever: its effect and the button that starts it. */
export const LeverView = ({
  headingRef,
  onDismiss,
  title,
  action,
  screenName,
  flowType,
  flowState,
  children,
}: FrameProps) => {
  const dispatch = useDispatch();
  const accountId = useSelector(generalAccountIdSelector);
  // Undefined when the list has no account with this id; the flow then starts with an undefined
  // accountType.
  const accountType = useSelector((state) => selectAccountFromAccountList(accountId, state)?.accountType);
  // The void makes the effect return undefined; otherwise React would take the result of dispatch
  // for a cleanup function.
  useEffect(() => void dispatch(screen(screenName)), [dispatch, screenName]);

  // The account fields come after the spread, so they win over fields of the same name in
  // flowState. Being async, it also turns an error thrown directly by dispatch into a rejection,
  // which the catch in onPress receives.
  const startFlow = async () => dispatch(startFundingFlow(flowType, { ...flowState, accountId, accountType }));
  return (
    <>
      <View style={styles.titleRow}>
        <FocusableHeading ref={headingRef}>
          <VelorText.SubtitleOne centered>{title}</VelorText.SubtitleOne>
        </FocusableHeading>
        <View style={styles.back}>
          <BackButton onPress={onDismiss} />
        </View>
      </View>
      {children}
      <Buttons.Primary
        active
        text={action?.text ?? ''}
        onPress={() => {
          // Dismissing first is possible because startFlow already holds the account values of
          // this render.
          onDismiss();
          startFlow().catch(throwErrorSafe);
          void dispatch(trackEvent('tapped-continue', { screen: screenName }));
        }}
      />
    </>
  );
};

/** Title and text of a lever, above its inputs. */
export const LeverBody = ({ body }: Pick<LeverViewProps, 'body'>) => (
  <>
    {body ? (
      <>
        <Spacer.V spacing={7} />
        <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
      </>
    ) : null}
    <Spacer.V spacing={6} />
  </>
);

/**
 * The back button is positioned absolutely and takes no room in the row, so the side padding of 32
 * keeps a long title from running under it.
 */
const styles = StyleSheet.create({
  titleRow: { minHeight: 24, justifyContent: 'center', paddingHorizontal: 32 },
  back: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center' },
});
