import type { IncomingMessage } from 'node:http';

/** Returns an empty text for other types. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : '');

const LIMIT = 40 * 1024 * 1024;

/** Undefined if the body is too large. Reads it completely even then: the client would miss the reply otherwise. */
export const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size <= LIMIT) chunks.push(chunk);
  }
  return size <= LIMIT ? Buffer.concat(chunks) : undefined;
};

/** Undefined for an invalid address, such as "/%E0". */
export const readUrl = ({ url }: IncomingMessage) => {
  try {
    const { pathname, searchParams } = new URL(`http://localhost${url}`);
    return { pathname, path: decodeURI(pathname), query: searchParams };
  } catch {
    return undefined;
  }
};

/** Returns an empty record for other types. */
export const asRecord = (value: unknown) =>
  value && typeof value === 'object' && !Array.isArray(value) ? (value as Record<string, unknown>) : {};

export const parseRecord = (text: string): Record<string, unknown> => {
  try {
    return asRecord(JSON.parse(text));
  } catch {
    return {};
  }
};

/** Reads the operation of a GraphQL request. In an upload it is the part named "operations". */
export const readOperation = (body: Buffer, contentType = '') => {
  if (!contentType.startsWith('multipart/')) return parseRecord(body.toString());
  const part = /name="operations"[^]*?\r\n\r\n([^]*?)\r\n--/.exec(body.toString('latin1'));
  return parseRecord(Buffer.from(part?.[1] ?? '', 'latin1').toString());
};
