/*
 * Renders question threads as cards, either in a FlatList that scrolls by itself or as plain
 * siblings for a page that already scrolls. The variant picks the card component, which gets one
 * whole thread as its item. Header gap, footer and empty message belong to the FlatList form
 * alone.
 */
import { Fragment } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Disclosures } from '../../../../design/widgets/basics/Disclosures';
import type { AskVelorThread } from './askVelorThread';
import { ASK_VELOR_DISCLOSURES } from './disclosures.data';
import { InboxTakePreview, StrategyFAQTakePreview, type VelorTakeVariant } from './VelorTake';

type AskVelorListProps = {
  takes?: readonly AskVelorThread[];
  emptyMessage?: string;
  showListFooter?: boolean;
  variant?: VelorTakeVariant;
  /** Scrolls by itself. If false, the list is part of a scrolling page. */
  fullScreenView?: boolean;
};

const Gap = () => <Spacer.V spacing={4} />;

/**
 * An empty list gets emptyMessage in place of the disclosures, since there is no answer for them
 * to refer to.
 */
const Footer = ({ isEmpty, emptyMessage }: { isEmpty: boolean; emptyMessage?: string }) => (
  <View style={styles.footer}>
    {isEmpty ? (
      <VelorText.Caption>{emptyMessage}</VelorText.Caption>
    ) : (
      <>
        <Gap />
        <Disclosures overrideDisclosure={ASK_VELOR_DISCLOSURES} />
      </>
    )}
  </View>
);

/** Questions of investors, each in a card. */
export const AskVelorList = ({
  takes = [],
  emptyMessage,
  showListFooter = true,
  variant,
  fullScreenView = true,
}: AskVelorListProps) => {
  // Without a variant the inbox card is used, as for 'preview', but the header gap below needs an
  // explicit 'preview'.
  const Item = variant === 'faq' ? StrategyFAQTakePreview : InboxTakePreview;
  // Here emptyMessage, showListFooter and the list's side padding have no effect, and a gap
  // follows the last card too.
  if (!fullScreenView)
    return takes.map((take, index) => (
      <Fragment key={index}>
        <Item item={take} />
        <Gap />
      </Fragment>
    ));
  // An empty questionId falls back to the index as key, which keeps rows without an id apart.
  return (
    <FlatList
      data={takes}
      renderItem={({ item }) => <Item item={item} />}
      keyExtractor={({ questionId }, index) => questionId || String(index)}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={variant === 'preview' ? Gap : undefined}
      ListFooterComponent={
        showListFooter ? <Footer isEmpty={takes.length === 0} emptyMessage={emptyMessage} /> : undefined
      }
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({ list: { paddingHorizontal: 20 }, footer: { minHeight: 200 } });
