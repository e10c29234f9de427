import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';

import { graphQLClient } from '../../core/graphql/client';
import * as corePorts from '../../core/ports';
import {
  ControlledVideo,
  PlayButtonChip,
  StrategySummaries,
  useContentInteractionContextTrackTap,
} from '../atoms/ports';
import { GlobalDrawerProvider } from '../globalDrawer/GlobalDrawerProvider';
import { getGlobalDrawers } from '../globalDrawer/registry';
import { openGlobalDrawer } from '../globalDrawer/useGlobalDrawer';
import { RichTextDrawer } from '../richText/RichTextDrawer';

corePorts.openGlobalDrawer.fill(openGlobalDrawer);
getGlobalDrawers.fill(() => ({ richTextDrawer: async () => RichTextDrawer }));
ControlledVideo.fill(() => null);
PlayButtonChip.fill(() => null);
StrategySummaries.fill(() => null);
useContentInteractionContextTrackTap.fill(() => () => {});

/** Providers for rendering service data without the areas. */
export const SduiSurroundings = ({
  client = graphQLClient,
  children,
}: PropsWithChildren<{ client?: ApolloClient }>) => (
  <ApolloProvider client={client}>
    <GlobalDrawerProvider>{children}</GlobalDrawerProvider>
  </ApolloProvider>
);
