import { Directory, File, Paths } from 'expo-file-system';

// Access to the app's own files; the investor's files are never changed.

const toPath = (uri: string) => uri.replace(/^file:\/\//, '').replace(/^\/private(?=\/)/, '');

/** Whether a file is inside a folder of the app. */
export const isInFolder = (uri: string, folder: string) =>
  toPath(uri).startsWith(`${toPath(folder).replace(/\/$/, '')}/`) && !toPath(uri).includes('/../');

/** Saves a base64 image, replacing an older one of the same name. Returns its address. */
export const writePicture = async (base64: string, name: string) => {
  const file = new File(Paths.document, name);
  // Some libraries add line breaks to base64, which not every phone accepts.
  await file.write(base64.replace(/\s/g, ''), { encoding: 'base64' });
  return file.uri;
};

/** Deletes a file, but only inside the app's own folders. */
export const deleteOwnFile = async (uri: string) => {
  if (!isInFolder(uri, Paths.document.parentDirectory.uri)) return;
  const file = new File(uri.startsWith('/') ? `file://${uri}` : uri);
  if (file.exists) file.delete();
};

/** Deletes the named images and all copies made by the pickers. */
export const deletePictures = async (names: readonly string[]) => {
  const copies = ['ImagePicker', 'DocumentPicker'].map((folder) => new Directory(Paths.cache, folder));
  for (const entry of [...names.map((name) => new File(Paths.document, name)), ...copies]) {
    if (entry.exists) entry.delete();
  }
};
