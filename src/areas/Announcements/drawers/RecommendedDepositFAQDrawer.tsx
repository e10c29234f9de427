import { StyleSheet, View } from 'react-native';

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

type Question = { header?: string | null; body?: string | null };
type Button = { text?: string | null };

type RecommendedDepositFAQDrawerProps = DrawerControls & {
  header?: string | null;
  list?: Question[] | null;
  dismissCta?: Button | null;
  altCta?: Button | null;
};

const FoldedQuestion = ({ header, body }: Question) => (
  <View style={[styles.question, { borderColor: useColor('surface.divider') }]}>
    <AccordionV2
      Header={() => <VelorText.SubtitleOne>{header}</VelorText.SubtitleOne>}
      headerVerticalPadding={4}
      verticalSpacing={2}
    >
      <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
    </AccordionV2>
  </View>
);

/** What people ask about a deposit that was recommended to them. */
export const RecommendedDepositFAQDrawer = ({
  header,
  list,
  dismissCta,
  altCta,
  ...drawer
}: RecommendedDepositFAQDrawerProps) => {
  const dispatch = useDispatch();
  const hasButtons = Boolean(altCta?.text || dismissCta?.text);
  return (
    <Drawer.Short
      {...drawer}
      label={header || 'Questions'}
      footer={
        hasButtons && (
          <>
            {Boolean(altCta?.text) && (
              <Buttons.Tertiary text={altCta!.text!} onPress={() => void logFailure(dispatch(openNewChat()))} />
            )}
            {Boolean(dismissCta?.text) && (
              <Buttons.Primary active text={dismissCta!.text!} onPress={drawer.onDismiss} />
            )}
          </>
        )
      }
    >
      <View style={styles.close}>
        <AppBar.CloseButton onPress={drawer.onDismiss} />
      </View>
      <VelorText.Heading2>{header}</VelorText.Heading2>
      <Spacer.V spacing={3} />
      {list?.map((question, place) => (
        <FoldedQuestion key={place} {...question} />
      ))}
    </Drawer.Short>
  );
};

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  question: { paddingVertical: 12, borderBottomWidth: 1 },
});
