import { Subject } from 'rxjs';

import { FeatureFlagExposuresDocument, FeatureFlagsDocument } from '../../graphql/generated/operations';
import { getServiceCookie } from '../../platform/cookies';
import { promiseTimeout } from '../../utils/promiseTimeout';
import { baseUrl, INSIDE_WALDO } from '../config/config';
import { graphQLClient } from '../graphql/client';
import type { Params } from '../navigation/types';
import { throwErrorSafe } from '../reporting/errors';
import { featureFlagsLogger } from '../reporting/loggers';
import { logFailure } from '../store/logFailure';
import { allActiveFlagKeys, type FlagKey } from './keys';
import { UI_TEST_FLAG_DEFAULTS } from './uiTestDefaults';

export type FlagValue = boolean | string;

/** Type of a flag's value, derived from its default. */
export type ValueOf<Default extends FlagValue> = Default extends boolean ? boolean : string;

export interface FlagResult<Value extends FlagValue = FlagValue> {
  value: Value;
  /** The service's evaluation record; sent back with exposures. */
  evaluationDetails?: unknown;
}

export interface FlagReadOptions {
  /** Allows reading before the flags are loaded, without an error. */
  allowUninitialized?: boolean;
  skipExposure?: boolean;
}

/** Screen and user state at the time of a read. */
export interface ClientContext {
  userState?: string;
  currentScreen?: string;
  currentScreenParams: Params;
}

/** Records which flag value a user got on which screen. */
export interface FeatureFlagExposure extends FlagResult {
  flag: FlagKey;
  clientContext: ClientContext;
  timestamp: string;
}

type Flags = Map<string, FlagResult>;

const LOAD_TIMEOUT = 6000;
const FLUSH_INTERVAL = 5000;

export class FeatureFlagsCache {
  exposureSampleRate = 0;
  exposureCache = new Set<string>();
  exposureBatch: FeatureFlagExposure[] = [];
  /** Undefined until the first load has ended, successful or not. */
  flags?: Flags;
  /** Emits after each successful load. */
  readonly flagsChanged = new Subject<void>();
  /** Number of successful loads. */
  loads = 0;
  private lastStarted = 0;
  private hasFailed = false;

  /** Loads the flags. Stops waiting after a time limit, but a later response still applies. */
  async initialize() {
    const load = ++this.lastStarted;
    this.hasFailed = false;
    const fetching = this.fetchFlags().then(([flags, exposureSampleRate]) => {
      if (load !== this.lastStarted) return;
      this.hasFailed = false;
      this.flags = flags;
      this.exposureSampleRate = exposureSampleRate;
      this.exposureCache.clear();
      this.loads += 1;
      this.flagsChanged.next();
    });
    try {
      await promiseTimeout(LOAD_TIMEOUT, fetching);
    } catch (error) {
      featureFlagsLogger.error('Failed to fetch feature flags', error);
      if (load !== this.lastStarted) return;
      this.hasFailed = true;
      this.flags = new Map();
    }
  }

  /** Loads the flags again if the last load has failed. */
  async retry() {
    if (this.hasFailed) await this.initialize();
  }

  getFlagResult<Default extends FlagValue>(
    key: FlagKey,
    defaultValue: Default,
    { allowUninitialized = false }: FlagReadOptions = {},
  ): FlagResult<ValueOf<Default>> {
    if (!this.flags && !allowUninitialized) {
      throwErrorSafe(
        new Error(
          `Cannot get feature flag ${key} before they have been initialized. This indicates an issue with loading feature flags properly in the app lifecycle. The default flag value will be used for now.`,
        ),
      );
    }
    return (this.flags?.get(key) ?? { value: defaultValue }) as FlagResult<ValueOf<Default>>;
  }

  async fetchFlags(): Promise<[Flags, number]> {
    if (INSIDE_WALDO) {
      return [new Map(Object.entries(UI_TEST_FLAG_DEFAULTS).map(([key, value]) => [key, { value }])), 1];
    }
    const { data } = await graphQLClient.query({
      query: FeatureFlagsDocument,
      variables: { flagKeys: [...allActiveFlagKeys] },
      fetchPolicy: 'no-cache',
      // A log-in must not join the visitor's request that may still be open.
      context: { queryDeduplication: false },
    });
    const flags = data?.featureFlags?.flags;
    const sampleRate = data?.Config?.featureFlagExposureSampleRate;
    if (!flags || typeof sampleRate !== 'number') throw new Error('The response has no feature flags');
    return [
      new Map(
        flags.map(({ key, value, evaluationDetails }) => [
          key,
          { value, evaluationDetails: evaluationDetails ?? undefined },
        ]),
      ),
      sampleRate,
    ];
  }

  async trackExposure(flag: FlagKey, { value, evaluationDetails }: FlagResult, clientContext: ClientContext) {
    if (Math.random() >= this.exposureSampleRate) return;
    const read = `${flag}-${clientContext.currentScreen}`;
    if (this.exposureCache.has(read)) return;
    this.exposureCache.add(read);
    this.exposureBatch.push({ flag, value, evaluationDetails, clientContext, timestamp: new Date().toISOString() });
    // Collects all reads until then in one batch.
    if (this.exposureBatch.length === 1) setTimeout(() => void this.flushExposures(), FLUSH_INTERVAL);
  }

  async flushExposures() {
    const exposures = this.exposureBatch;
    if (!exposures.length) return;
    this.exposureBatch = [];
    const sending = graphQLClient.mutate({ mutation: FeatureFlagExposuresDocument, variables: { exposures } });
    await logFailure(sending, 'Failed to track feature flag exposure for batch', featureFlagsLogger);
  }
}

export const featureFlagsCache = new FeatureFlagsCache();

/** Runs at each start, log-in and log-out. */
export const initializeFeatureFlags = () => featureFlagsCache.initialize();

/** Runs at each return to the app. */
export const retryFeatureFlags = () => featureFlagsCache.retry();

/** The service's key for a visitor who is not signed in. */
export const getVelorAnonymousUserKey = async () => {
  const key = await getServiceCookie(baseUrl, 'VELOR_ANONYMOUS_USER_KEY');
  if (key === undefined) throw new Error('The service has set no key for anonymous users');
  return key;
};
