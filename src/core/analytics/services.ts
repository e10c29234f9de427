import { Linking } from 'react-native';

import { attribution, replay } from '../../platform/marketing';
import { os } from '../../platform/os';
import { referralLinks } from '../../platform/referralLinks';
import {
  analyticsUrl,
  APPSFLYER_DEV_KEY,
  baseUrl,
  IOS_APP_ID,
  SEGMENT_ANDROID_WRITE_KEY,
  SEGMENT_IOS_WRITE_KEY,
} from '../config/config';
import { AnalyticsClient, type QueuedCall } from './AnalyticsClient';

const writeKey = os === 'ios' ? SEGMENT_IOS_WRITE_KEY : SEGMENT_ANDROID_WRITE_KEY;

const send = async (batch: QueuedCall[], signal: AbortSignal) => {
  const { status } = await fetch(analyticsUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ vendor: 'analytics', writeKey, batch }),
    signal,
  });
  return status;
};

/** Scheme, host and first path segment of a deep link: the rest can contain a secret. */
const withoutDetails = (link: string) => link.split(/[?#]/)[0]!.split('/').slice(0, 4).join('/');

export const makeAnalyticsClient = () => {
  const client = new AnalyticsClient({ send });
  const trackLink = (link?: string | null) => {
    // In the browser, the page's own address is reported as the first link.
    if (link && !link.startsWith(baseUrl)) client.track('Deep Link Opened', { url: withoutDetails(link) });
  };
  Linking.addEventListener('url', ({ url }) => trackLink(url));
  void Linking.getInitialURL().then(trackLink, () => {});
  return client;
};

const start = () => {
  attribution.start({ devKey: APPSFLYER_DEV_KEY, appId: IOS_APP_ID });
  return { analyticsClient: makeAnalyticsClient(), attribution, referralLinks, replay };
};

let started: ReturnType<typeof start> | undefined;

/** Third-party analytics services, started on first use. */
export const getAnalyticsServices = () => (started ??= start());
