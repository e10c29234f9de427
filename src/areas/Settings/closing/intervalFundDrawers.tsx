import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AccordionV2 } from '../../../design/widgets/basics/AccordionV2';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { CloseAccountScreenCopyQuery } from '../../../graphql/generated/operations';
import { Markdown } from '../../../sdui/markdown/Markdown';

type Copy = NonNullable<CloseAccountScreenCopyQuery['closeAccountScreenCopy']>;
type Toggled = { show: boolean; onDismiss: () => void };

const current_screen = 'accountclosure/intervalfundmodal';

type DoubleCheckDrawerProps = Toggled &
  NonNullable<Copy['intervalFundDoubleCheckDrawer']> & {
    onAgree: () => void;
  };

/** Asks for agreement before the flow continues. */
export const DoubleCheckDrawer = ({ show, onDismiss, onAgree, ...copy }: DoubleCheckDrawerProps) => {
  const track = useTrackEvent();
  const leave = (event: string) => {
    void track(event, { current_screen });
    onDismiss();
  };
  return (
    <Drawer.Short
      show={show}
      onDismiss={onDismiss}
      footer={
        <>
          <Buttons.Primary
            active
            text={copy.primaryCtaText ?? ''}
            onPress={() => {
              leave('clicked-agree');
              onAgree();
            }}
          />
          <Spacer.V spacing={3} />
          <Buttons.Alternate text={copy.dismissCtaText ?? ''} onPress={() => leave('clicked-back')} />
        </>
      }
    >
      <Drawer.Header title={copy.header} padBottom={false} />
      <BorderedBox style={styles.box}>
        <VelorText.SubtitleOne>{copy.subheader}</VelorText.SubtitleOne>
        {copy.bulletList?.map((text) => (
          <Row key={text} style={styles.bullet}>
            <VelorText.BodyOne color="text.secondary">•</VelorText.BodyOne>
            <View style={styles.text}>
              <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
            </View>
          </Row>
        ))}
      </BorderedBox>
    </Drawer.Short>
  );
};

export const FaqDrawer = ({ show, onDismiss, ...copy }: Toggled & NonNullable<Copy['intervalFundFaqDrawer']>) => (
  <Drawer.Short
    show={show}
    onDismiss={onDismiss}
    footer={<Buttons.Primary active text={copy.ctaText ?? ''} onPress={onDismiss} />}
  >
    <Drawer.Header title={copy.header} subtitle={copy.subheader ?? ''} padBottom={false} />
    {copy.faqList?.map(({ question, answer }) => (
      <View key={question}>
        <AccordionV2
          Header={() => (
            <Markdown isMobile baseTextComponent={VelorText.SubtitleOne} style={styles.question}>
              {question ?? ''}
            </Markdown>
          )}
        >
          <Markdown isMobile baseTextComponent={VelorText.BodyOne}>
            {answer ?? ''}
          </Markdown>
        </AccordionV2>
        <Divider />
      </View>
    ))}
  </Drawer.Short>
);

const styles = StyleSheet.create({
  box: { padding: 16, marginTop: 12 },
  // Same as the space that the text leaves below itself.
  question: { paddingTop: 16 },
  bullet: { alignItems: 'flex-start', marginTop: 12, gap: 8 },
  text: { flexShrink: 1 },
});
