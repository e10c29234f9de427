import { File as StoredFile } from 'expo-file-system';

/** An image or document on the device, as returned by pickers and cameras. */
export interface DeviceFile {
  uri: string;
  /** Media type. */
  type: string;
  name: string;
}

/** `FormData` value for a file upload. */
export type FormFile = File | { name: string; type: string; bytes: () => Promise<Uint8Array> };

export const toFormFile = async ({ uri, type, name }: DeviceFile): Promise<FormFile> => ({
  type,
  name,
  bytes: () => new StoredFile(uri).bytes(),
});
