import { type RunningService, startService } from '../service/testing';
import type { Os } from './build/types';
import type { Start } from './native/outside';
import { type Phone, startPhone } from './phone';

export const systems = ['ios', 'android'] as const;

interface Options extends Partial<Pick<Start, 'link' | 'isOnline'>> {
  /** The e-mail of an investor; without it the app starts signed out. */
  signedInAs?: string;
}

/** The first start of all waits for the link that led to the install. */
const storage = { IS_FIRST_APP_INSTALL: 'false' };

/** Walks on a phone of its own, which reaches a service of its own. Gives the faults that came up. */
export const onPhone = async (
  os: Os,
  { signedInAs, ...options }: Options,
  walk: (phone: Phone, service: RunningService) => Promise<unknown>,
) => {
  const service = await startService();
  const secrets: Record<string, string> = signedInAs ? { 'velor.token': service.tokenFor(signedInAs) } : {};
  const phone = startPhone(os, service, { ...options, kept: { storage, secrets } });
  try {
    await walk(phone, service);
    return phone.faults;
  } finally {
    await phone.end();
    await service.stop();
  }
};
