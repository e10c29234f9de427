/** Images by name. In the browser they stay in memory, under object URLs. */
const pictures = new Map<string, string>();

export const deleteOwnFile = async (uri: string) => {
  if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
};

export const deletePictures = async (names: readonly string[]) => {
  for (const name of names) {
    await deleteOwnFile(pictures.get(name) ?? '');
    pictures.delete(name);
  }
};

/** Keeps a base64 image, replacing an older one of the same name. Returns its address. */
export const writePicture = async (base64: string, name: string) => {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  await deletePictures([name]);
  const uri = URL.createObjectURL(new Blob([bytes]));
  pictures.set(name, uri);
  return uri;
};
