import { Directory, File, Paths } from 'expo-file-system';

// The app's own files. The investor's are out of its reach here.

const toPath = (uri: string) => uri.replace(/^file:\/\//, '').replace(/^\/private(?=\/)/, '');

/** Whether something lies in the folder that belongs to the app alone. */
export const isInFolder = (uri: string, folder: string) =>
  toPath(uri).startsWith(`${toPath(folder).replace(/\/$/, '')}/`) && !toPath(uri).includes('/../');

/** Writes a picture that is given as base64, over an older one of that name. Gives its address. */
export const writePicture = async (base64: string, name: string) => {
  const file = new File(Paths.document, name);
  // Some kits break the text into lines, which not every phone reads.
  await file.write(base64.replace(/\s/g, ''), { encoding: 'base64' });
  return file.uri;
};

/** Leaves alone what lies outside the app's own folders. */
export const deleteOwnFile = async (uri: string) => {
  if (!isInFolder(uri, Paths.document.parentDirectory.uri)) return;
  const file = new File(uri.startsWith('/') ? `file://${uri}` : uri);
  if (file.exists) file.delete();
};

/** Deletes the pictures of these names, and all that the pickers have copied. */
export const deletePictures = async (names: readonly string[]) => {
  const copies = ['ImagePicker', 'DocumentPicker'].map((folder) => new Directory(Paths.cache, folder));
  for (const entry of [...names.map((name) => new File(Paths.document, name)), ...copies]) {
    if (entry.exists) entry.delete();
  }
};
