import { getClipboardText, hasClipboardText } from '../../platform/clipboard';
import { os } from '../../platform/os';
import { redactLink } from '../navigation/redactLink';
import { getInstallParams, setSpecialOnboardFlow } from '../ports';
import { attributionLogger } from '../reporting/loggers';
import { POST } from '../rest/client';
import { FIRST_INSTALL_KEY } from '../storage/firstInstall';
import { jsonStorage } from '../storage/jsonStorage';
import type { Thunk } from '../store/types';

const INFO_KEY = 'ATTRIBUTION_INFO';
const PASTE_WAIT = 2_000;

type AttributionInfo = { attributionLinkId?: string; attributedStrategyKey?: string };

type LinkInfo = { success: boolean; isAttributionLink?: boolean; attributionLinkId?: string; strategyKey?: string };

const isFirstAppInstall = async () => {
  try {
    if ((await jsonStorage.get(FIRST_INSTALL_KEY)) !== null) return false;
    await jsonStorage.set(FIRST_INSTALL_KEY, false);
    return true;
  } catch {
    return false;
  }
};

/**
 * On iOS the referral-link service may read the link from the clipboard: this triggers the system's permission prompt
 * first.
 */
const waitForiOS16Paste = async () => {
  if (os === 'ios') {
    try {
      if (await hasClipboardText()) await getClipboardText();
    } catch {
      // Only the permission prompt matters, not the text.
    }
  }
  await new Promise((resolve) => setTimeout(resolve, PASTE_WAIT));
};

const getLinkInfo = (link: string): Promise<LinkInfo> =>
  POST<LinkInfo>('/attribution-links/verify', { link }).catch(() => ({ success: false }));

/** Attribution link of this install; null if its record can't be read. */
const getStoredAttributionInfo = async () => {
  try {
    return await jsonStorage.get<AttributionInfo>(INFO_KEY);
  } catch (error) {
    attributionLogger.error('Could not read the stored attribution info', error);
    return null;
  }
};

const getAttributionInfo = async () => {
  attributionLogger.info('Getting attribution info');
  const stored = await getStoredAttributionInfo();
  if (stored) return stored;
  attributionLogger.info('No stored attribution info, seeing if Branch has install params');
  await waitForiOS16Paste();
  const installParams = await getInstallParams();
  attributionLogger.info('Install params from branch:', { installParams: Object.keys(installParams ?? {}) });
  const link = installParams?.link;
  if (!link) return null;
  attributionLogger.info('Fetching attribution link info for', { attributionLink: redactLink(link) });
  const linkInfo = await getLinkInfo(link);
  attributionLogger.info('Got attribution link info:', { linkInfo });
  if (!linkInfo.success || !linkInfo.isAttributionLink) return null;
  const attributionInfo: AttributionInfo = {
    attributionLinkId: linkInfo.attributionLinkId,
    attributedStrategyKey: linkInfo.strategyKey,
  };
  attributionLogger.info('Storing attribution info in persistent storage:', { attributionInfo });
  return jsonStorage.set(INFO_KEY, attributionInfo);
};

const setOnboardingStrategy =
  (strategyKey: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(setSpecialOnboardFlow({ type: 'Strategy', strategyKey }));
    } catch (error) {
      attributionLogger.error('Something went wrong during the attribution step:', error);
    }
  };

/** Finds the strategy link that led to this install and starts onboarding for that strategy. Never fails. */
export const attribution = {
  handleAppStart: (): Thunk<Promise<void>> => async (dispatch) => {
    attributionLogger.info('Handling app start');
    if (!(await isFirstAppInstall())) {
      attributionLogger.info('Skip attribution - is not first app install');
      return;
    }
    try {
      const strategyKey = (await getAttributionInfo())?.attributedStrategyKey;
      if (!strategyKey) return;
      attributionLogger.info('Setting special onboarding flow in onboard state');
      await dispatch(setOnboardingStrategy(strategyKey));
    } catch (error) {
      attributionLogger.error('Something went wrong during the attribution step:', error);
    }
  },

  /** A start without a sign-in resets the store: this restores the onboarding strategy. */
  restoreOnboardFlow: (): Thunk<Promise<void>> => async (dispatch) => {
    const strategyKey = (await getStoredAttributionInfo())?.attributedStrategyKey;
    if (strategyKey) await dispatch(setOnboardingStrategy(strategyKey));
  },

  handleFetchUserAttribution:
    (strategyKey: string): Thunk<Promise<void>> =>
    (dispatch) => {
      attributionLogger.info('Handling attribution data from fetchUser');
      attributionLogger.info('Setting special onboarding flow in onboard state from user fetch attribution');
      return dispatch(setOnboardingStrategy(strategyKey));
    },

  augmentSignupRequest: async (request: { user: { email: string; attributionLinkId?: string } }) => {
    const { attributionLinkId } = (await getStoredAttributionInfo()) ?? {};
    if (attributionLinkId) request.user.attributionLinkId = attributionLinkId;
  },

  getStoredAttributionInfo,
};
