import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

const toBytes = (uuid: string) =>
  uuid
    .replaceAll('-', '')
    .match(/../g)!
    .map((pair) => Number.parseInt(pair, 16));

/** Name-based UUID (version 5) within a namespace, which is a UUID itself. */
export const uuidV5 = async (namespace: string, name: string) => {
  const data = new Uint8Array([...toBytes(namespace), ...new TextEncoder().encode(name)]);
  const bytes = new Uint8Array(await digest(CryptoDigestAlgorithm.SHA1, data)).slice(0, 16);
  bytes[6] = (bytes[6]! & 0x0f) | 0x50;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
};
