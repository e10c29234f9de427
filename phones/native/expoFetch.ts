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

export class NativeRequest extends SharedObject {
  response: NativeResponse;
  constructor(response: NativeResponse) {
    super();
    this.response = response;
  }
  async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
    this.response.answer = await world.request({ method, url, headers: Object.fromEntries(headers), body });
    return this.response;
  }
  cancel() {}
}
