/*
 * Holds the drawers of the portfolio checkup and of recommended deposits. Three of them only
 * supply a body to `ClosableDrawer`, which adds the close button, heading and footer and passes
 * `show` and `onDismiss` through. `CTAInfoDrawer` builds directly on the short drawer instead,
 * because its button also tracks an event and it has no close button.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { AccordionV2 } from '../../../design/widgets/basics/AccordionV2';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { openNewChat } from '../../Support/shared/chat';

/**
 * Carries a text and no action: what a button does is fixed by the drawer. A null, missing or
 * empty text means no button.
 */
type Cta = { text?: string | null } | null;

type ClosableProps = DrawerControls & { header?: string | null; altCta?: Cta; dismissCta?: Cta };

/** Drawer with a close button. Its secondary button opens the support chat. */
const ClosableDrawer = ({ header, altCta, dismissCta, children, ...drawer }: PropsWithChildren<ClosableProps>) => {
  // Needed for the chat button, whose thunk is wrapped in `logFailure` because nothing awaits it.
  // That button does not call `onDismiss`, whereas the cross and the primary button do.
  const dispatch = useDispatch();
  // `Boolean` turns the texts into a real true or false. With an empty `altCta` text and no
  // `dismissCta`, the footer is `false` and not an empty string, and no empty button container is
  // laid out.
  const hasButtons = Boolean(altCta?.text || dismissCta?.text);
  return (
    <Drawer.Short
      {...drawer}
      label={header || 'Details'}
      footer={
        hasButtons && (
          <View style={styles.buttons}>
            {altCta?.text ? (
              <Buttons.Tertiary text={altCta.text} onPress={() => void logFailure(dispatch(openNewChat()))} />
            ) : null}
            {dismissCta?.text ? <Buttons.Primary active text={dismissCta.text} onPress={drawer.onDismiss} /> : null}
          </View>
        )
      }
    >
      <View style={styles.cross}>
        <AppBar.CloseButton onPress={drawer.onDismiss} />
      </View>
      <VelorText.Heading2>{header}</VelorText.Heading2>
      <Spacer.V spacing={4} />
      {children}
    </Drawer.Short>
  );
};

/**
 * Question and answer as the server sends them; `header` is the line that stays visible and `body`
 * the part that unfolds.
 */
type Question = { header?: string | null; body?: string | null };

/**
 * The `header` here titles the drawer, unlike the `header` of each question in `list`.
 */
type QuestionsProps = ClosableProps & { list?: Question[] | null };

/** Questions about the checkup of a portfolio. */
export const FAQDrawer = ({ list, ...drawer }: QuestionsProps) => (
  <ClosableDrawer {...drawer}>
    {list?.map(({ header, body }, index) => (
      <View key={index} style={styles.question}>
        <AccordionV2 Header={() => <VelorText.BodyOne>{header}</VelorText.BodyOne>} verticalSpacing={1}>
          <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
        </AccordionV2>
      </View>
    ))}
  </ClosableDrawer>
);

/**
 * A component of its own because it calls `useColor`. Called inside the `map` of the drawer below,
 * the hook would run a varying number of times as the list changes, which React doesn't allow.
 */
const LinedQuestion = ({ header, body }: Question) => (
  <View style={[styles.lined, { borderColor: useColor('surface.divider') }]}>
    <AccordionV2
      Header={() => <VelorText.SubtitleOne>{header}</VelorText.SubtitleOne>}
      headerVerticalPadding={4}
      verticalSpacing={2}
    >
      <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
    </AccordionV2>
  </View>
);

/** Questions about a recommended deposit. */
export const RecommendedDepositFAQDrawer = ({ list, ...drawer }: QuestionsProps) => (
  <ClosableDrawer {...drawer}>
    {list?.map((question, index) => (
      <LinedQuestion key={index} {...question} />
    ))}
  </ClosableDrawer>
);

/** Explains how a suggested allocation is made. */
export const SuggestedAllocationInfoDrawer = ({ text, ...drawer }: ClosableProps & { text?: string | null }) => (
  <ClosableDrawer {...drawer}>
    <VelorText.BodyTwo color="text.secondary">{text}</VelorText.BodyTwo>
  </ClosableDrawer>
);

/**
 * Takes `title` and `copy` where the closable drawers take `header`, and has no `altCta`, so it
 * offers no chat.
 */
type CTAInfoDrawerProps = DrawerControls & { title?: string | null; copy?: string | null; dismissCta?: Cta };

/** Information before the checkup continues. */
export const CTAInfoDrawer = ({ title, copy, dismissCta, ...drawer }: CTAInfoDrawerProps) => {
  const dispatch = useDispatch();
  // Continuing means dismissing: the event is sent without waiting for it, then the drawer closes.
  // Dismissal by other means reaches `onDismiss` through the spread props and isn't tracked as a
  // click. Without a `dismissCta` text there is no button, and so no event.
  const onContinue = () => {
    void dispatch(trackEvent('clicked-continue', { Current_screen: 'recommendedPortfolio' }));
    drawer.onDismiss();
  };
  return (
    <Drawer.Short {...drawer} label={title || 'Details'}>
      <VelorText.Heading2>{title}</VelorText.Heading2>
      <Spacer.V spacing={2.5} />
      <VelorText.BodyOne color="text.secondary">{copy}</VelorText.BodyOne>
      {dismissCta?.text ? (
        <>
          <Spacer.V spacing={8} />
          <Buttons.Primary active text={dismissCta.text} onPress={onContinue} />
        </>
      ) : null}
    </Drawer.Short>
  );
};

/**
 * `question` separates entries by padding alone; `lined` adds a bottom border, whose colour
 * `LinedQuestion` supplies from the theme at render time.
 */
const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end' },
  question: { paddingVertical: 20 },
  lined: { paddingVertical: 12, borderBottomWidth: 1 },
  buttons: { gap: 8 },
});
