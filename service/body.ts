import type { IncomingMessage } from 'node:http';

/** What a request says where a text belongs. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : '');

const LIMIT = 40 * 1024 * 1024;

export const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > LIMIT) throw new Error('The request is too large.');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
};

export const parseRecord = (text: string): Record<string, unknown> => {
  try {
    const value: unknown = JSON.parse(text);
    return value && typeof value === 'object' && !Array.isArray(value) ? (value as Record<string, unknown>) : {};
  } catch {
    return {};
  }
};

/** The operation of a GraphQL request; in an upload it is the part named "operations". */
export const readOperation = (body: Buffer, contentType = '') => {
  if (!contentType.startsWith('multipart/')) return parseRecord(body.toString());
  const part = /name="operations"[^]*?\r\n\r\n([^]*?)\r\n--/.exec(body.toString('latin1'));
  return parseRecord(Buffer.from(part?.[1] ?? '', 'latin1').toString());
};
