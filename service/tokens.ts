/*
 * Issues and reads JWTs signed with HMAC-SHA256. If no key is given, each `createTokens` call
 * draws a random one, so its tokens fail in other instances and after a restart.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Creates signed tokens. Rejects tokens that were signed with another key. */
export const createTokens = (key: string | Buffer = randomBytes(32)) => {
  const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url');
  return {
    sign,
    issue: (claims: object) => {
      // The nonce makes tokens with equal claims differ.
      const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, nonce: randomBytes(6).toString('hex') })}`;
      return `${text}.${sign(text)}`;
    },
    read: (token: string | undefined): Record<string, unknown> | undefined => {
      const [head, claims, signature] = (token ?? '').split('.');
      if (!head || !claims || !signature) return undefined;
      const [given, right] = [signature, sign(`${head}.${claims}`)].map((text) => Buffer.from(text));
      // `timingSafeEqual` throws if the lengths differ, so they are compared first.
      if (given!.length !== right!.length || !timingSafeEqual(given!, right!)) return undefined;
      return JSON.parse(Buffer.from(claims, 'base64url').toString()) as Record<string, unknown>;
    },
  };
};
