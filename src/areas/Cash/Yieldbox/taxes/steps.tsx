import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { RichTextRenderer } from '../../../../sdui/richText/RichTextRenderer';
import { YieldboxCurrentYieldSection } from '../../shared/yield/YieldboxCurrentYieldSection';
import { TickedLogo } from '../TickedLogo';
import type { Explainer } from './explainer';

type Text = string | null;

type StepProps = PropsWithChildren<{ number: number; header: { title: Text; subtitle: Text } | null }>;

const Step = ({ number, header, children }: StepProps) => (
  <View>
    <View style={styles.header}>
      <VelorText.Heading3 style={styles.number}>{`${number}.`}</VelorText.Heading3>
      <View style={styles.texts}>
        <VelorText.Heading3>{header?.title}</VelorText.Heading3>
        <VelorText.BodyTwo color="text.secondary">{header?.subtitle ?? ''}</VelorText.BodyTwo>
      </View>
    </View>
    <Spacer.V spacing={5} />
    {children}
  </View>
);

const Rows = ({ rows }: { rows: readonly { label: Text; value: Text }[] | null }) =>
  rows?.map(({ label, value }, index) => <ListItem.Detail key={index} field={label} value={value} minHeight={0} />);

export const TaxStep = ({ step: { header, breakdown, disclaimer } }: { step: NonNullable<Explainer['taxStep']> }) => (
  <Step number={1} header={header}>
    <VelorPadded horizontalOnly useFlex={false}>
      {breakdown?.length ? (
        <BorderedBox style={styles.panel}>
          <Rows rows={breakdown} />
        </BorderedBox>
      ) : null}
      {disclaimer ? <VelorText.Caption style={styles.below}>{disclaimer}</VelorText.Caption> : null}
    </VelorPadded>
  </Step>
);

export const YieldStep = ({ step }: { step: NonNullable<Explainer['yieldStep']> }) => {
  const { header, yield: yieldFragment, disclaimer, disclaimerDrawer } = step;
  const { isOpen, toggle } = Drawer.useToggle();
  const text = (
    <VelorText.Caption centered>
      {disclaimer} {disclaimerDrawer && <VelorUnderline>{disclaimerDrawer.ctaLabel}</VelorUnderline>}
    </VelorText.Caption>
  );
  return (
    <Step number={2} header={header}>
      {yieldFragment && <YieldboxCurrentYieldSection yieldFragment={yieldFragment} isActivated={false} />}
      <VelorPadded horizontalOnly useFlex={false}>
        {disclaimerDrawer ? (
          <>
            <PressableOpacityV2 onPress={toggle} hitSlop={20}>
              {text}
            </PressableOpacityV2>
            <Drawer show={isOpen} onDismiss={toggle} title={disclaimerDrawer.title}>
              <Spacer.V spacing={4} />
              {disclaimerDrawer.disclaimer && <RichTextRenderer richText={disclaimerDrawer.disclaimer} />}
              <Spacer.V spacing={4} />
              <Buttons.Alternate text={disclaimerDrawer.closeLabel ?? ''} onPress={toggle} />
            </Drawer>
          </>
        ) : (
          text
        )}
      </VelorPadded>
    </Step>
  );
};

type Total = Pick<NonNullable<Explainer['fundStep']>, 'breakdownTotal' | 'breakdownTotalMoreInfo'>;

const TotalRow = ({ breakdownTotal: total, breakdownTotalMoreInfo: moreInfo }: Total) => {
  const { isOpen, toggle } = Drawer.useToggle();
  if (!total) return null;
  if (!moreInfo) return <ListItem.Detail field={total.label} value={total.value} minHeight={0} />;
  return (
    <>
      <ListItem.DetailWithInfo field={total.label} value={total.value} onPressInfo={toggle} />
      <Drawer show={isOpen} onDismiss={toggle} label={moreInfo.title ?? undefined}>
        <Markdown baseTextComponent={VelorText.Heading2}>{moreInfo.title}</Markdown>
        <Markdown baseTextComponent={VelorText.BodyOne}>{moreInfo.body}</Markdown>
        <Spacer.V spacing={4} />
        <Buttons.Primary active text="Got It" onPress={toggle} />
      </Drawer>
    </>
  );
};

export const FundStep = ({ step }: { step: NonNullable<Explainer['fundStep']> }) => {
  const { header, fundImage, fundTitle, fundSubtitle, breakdown } = step;
  return (
    <Step number={3} header={header}>
      <VelorPadded horizontalOnly useFlex={false}>
        <BorderedBox style={styles.panel}>
          <View style={styles.fund}>
            {fundImage && <TickedLogo logo={fundImage} />}
            <Spacer.V spacing={3} />
            <VelorText.SubtitleOne centered>{fundTitle}</VelorText.SubtitleOne>
            <VelorText.Caption centered>{fundSubtitle}</VelorText.Caption>
          </View>
          <Divider verticalSpacing={2} />
          <Rows rows={breakdown} />
          <Divider verticalSpacing={2} />
          <TotalRow {...step} />
        </BorderedBox>
      </VelorPadded>
    </Step>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingLeft: 20, paddingRight: 16 },
  number: { width: 28 },
  texts: { flex: 1, gap: 4 },
  panel: { paddingHorizontal: 16, paddingVertical: 8 },
  below: { marginTop: 12 },
  fund: { alignItems: 'center', paddingTop: 16, paddingBottom: 8 },
});
