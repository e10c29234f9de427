import { File as StoredFile } from 'expo-file-system';

/** A picture or document on the device, as pickers and cameras give it. */
export interface DeviceFile {
  uri: string;
  /** The media type. */
  type: string;
  name: string;
}

/** What a form can hold to send the file. */
export type FormFile = File | { name: string; type: string; bytes: () => Promise<Uint8Array> };

export const toFormFile = async ({ uri, type, name }: DeviceFile): Promise<FormFile> => ({
  type,
  name,
  bytes: () => new StoredFile(uri).bytes(),
});
