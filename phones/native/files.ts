import { SharedObject } from './expoClasses.ts';

/** The app's own files, by their address. */
export const files = new Map<string, string | Uint8Array>();

export const folders = { documentDirectory: 'file:///app/documents/', cacheDirectory: 'file:///app/cache/' };

export class FileSystemFile extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  get exists() {
    return files.has(this.uri);
  }
  async write(content: string | Uint8Array) {
    files.set(this.uri, content);
  }
  delete() {
    files.delete(this.uri);
  }
  /** Of those that were picked, too. */
  async bytes() {
    return new TextEncoder().encode(`What is in ${this.uri}`);
  }
}

export class FileSystemDirectory extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  private inside() {
    return [...files.keys()].filter((uri) => uri.startsWith(this.uri));
  }
  get exists() {
    return this.inside().length > 0;
  }
  delete() {
    for (const uri of this.inside()) files.delete(uri);
  }
}
