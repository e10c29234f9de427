import type { ComponentProps } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';

import { VelorPadded } from '../basics/VelorPadded';
import { VelorScroll } from '../simple-page/VelorScroll';
import { useRefreshableContext } from './refreshContext';

type PaddedProps = ComponentProps<typeof VelorPadded>;

type TemplateBodyProps = PaddedProps & { disableScroll?: boolean; scrollProps?: ComponentProps<typeof VelorScroll> };

/** Supports pull to refresh inside a refreshable page. */
export const TemplateBody = ({ disableScroll = false, scrollProps, ...padded }: TemplateBodyProps) => {
  const { isRefreshablePage, isRefreshing, refresh } = useRefreshableContext();
  const body = <VelorPadded horizontalOnly {...padded} />;
  if (disableScroll) return body;
  const refreshControl = isRefreshablePage ? (
    <RefreshControl refreshing={isRefreshing} onRefresh={() => refresh()} />
  ) : undefined;
  return (
    <VelorScroll {...scrollProps} refreshControl={refreshControl}>
      {body}
    </VelorScroll>
  );
};

export const SplashBody = ({ style: _style, ...padded }: PaddedProps) => (
  <VelorPadded paddingVal={0} {...padded} style={styles.splash} />
);

const styles = StyleSheet.create({ splash: { flex: 1, justifyContent: 'center', alignItems: 'flex-start' } });
