import { SharedObject } from './expoClasses.ts';
import { start } from './outside.ts';

const { files } = start.stored;

export const folders = { documentDirectory: 'file:///app/documents/', cacheDirectory: 'file:///app/cache/' };

export class FileSystemFile extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  get exists() {
    return this.uri in files;
  }
  async write(content: string) {
    files[this.uri] = content;
  }
  async bytes() {
    return new TextEncoder().encode(files[this.uri]);
  }
  delete() {
    delete files[this.uri];
  }
}

export class FileSystemDirectory extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  private get inside() {
    return Object.keys(files).filter((uri) => uri.startsWith(this.uri));
  }
  get exists() {
    return this.inside.length > 0;
  }
  delete() {
    for (const uri of this.inside) delete files[uri];
  }
}

/** Copies a picked file into the app's own folder, as phones do. */
export const pickFile = () => {
  const file = {
    uri: `${folders.cacheDirectory}DocumentPicker/bill.pdf`,
    name: 'bill.pdf',
    mimeType: 'application/pdf',
  };
  files[file.uri] = 'A bill';
  return { ...file, size: files[file.uri]!.length };
};
