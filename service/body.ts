import type { IncomingMessage } from 'node:http';

/** What a request says where a text belongs. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : '');

const LIMIT = 40 * 1024 * 1024;

/** Undefined when it is too large. It is read to its end also then, else the client never hears why. */
export const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size <= LIMIT) chunks.push(chunk);
  }
  return size <= LIMIT ? Buffer.concat(chunks) : undefined;
};

/** Undefined for an address that cannot be read, such as "/%E0". */
export const readUrl = ({ url }: IncomingMessage) => {
  try {
    const { pathname, searchParams } = new URL(`http://localhost${url}`);
    return { pathname, path: decodeURI(pathname), query: searchParams };
  } catch {
    return undefined;
  }
};

/** What a request says where a record belongs. */
export const asRecord = (value: unknown) =>
  value && typeof value === 'object' && !Array.isArray(value) ? (value as Record<string, unknown>) : {};

export const parseRecord = (text: string): Record<string, unknown> => {
  try {
    return asRecord(JSON.parse(text));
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
