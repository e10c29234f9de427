import type { NetworkRequestState } from './types';

export type Requests = Record<string, NetworkRequestState>;

/** Fields of a slice's network action. */
export type NetworkAction = NetworkRequestState & { type: string; key: string };

export const MISSING_REQUEST: NetworkRequestState = {
  inFlight: false,
  errorMsg: 'Apologies, there was an error loading the requested data.',
};

export const networkReducer = <State extends { requests: Requests }>(
  state: State,
  { key, inFlight, errorMsg }: Omit<NetworkAction, 'type'>,
): State => ({ ...state, requests: { ...state.requests, [key]: { inFlight, errorMsg } } });
