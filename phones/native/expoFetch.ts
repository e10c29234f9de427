import type { Answer } from '../network.ts';
import { SharedObject } from './expoClasses.ts';
import { world } from './outside.ts';

/** Native objects behind Expo's `fetch`. */
export class NativeResponse extends SharedObject {
  answer?: Answer;
  redirected = false;
  statusText = '';
  get _rawHeaders() {
    return this.answer!.headers;
  }
  get status() {
    return this.answer!.status;
  }
  get url() {
    return this.answer!.url;
  }
  async startStreaming() {
    return this.answer!.body;
  }
  cancelStreaming() {}
  async arrayBuffer() {
    return this.answer!.body.slice().buffer;
  }
  async text() {
    return new TextDecoder().decode(this.answer!.body);
  }
}

const refuse = (reason: string): never => {
  throw new Error(reason);
};

export class NativeRequest extends SharedObject {
  response: NativeResponse;
  private canceled = Promise.withResolvers<never>();
  constructor(response: NativeResponse) {
    super();
    this.response = response;
  }
  async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
    // Android refuses these requests before it sends them.
    if (headers.some(([, value]) => /[^\t\x20-\x7E]/.test(value))) refuse('Unexpected char in a header');
    if (body && ['GET', 'HEAD'].includes(method)) refuse(`method ${method} must not have a request body.`);
    const answer = world.request({ method, url, headers: Object.fromEntries(headers), body });
    this.response.answer = await Promise.race([answer, this.canceled.promise]);
    return this.response;
  }
  cancel() {
    this.canceled.reject(new Error('Fetch request has been canceled'));
  }
}
