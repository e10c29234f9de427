/** In the browser nothing is written: pictures lie in the page's memory, under the addresses that it gives them. */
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

/** Keeps a picture that is given as base64, in place of an older one of that name. Gives its address. */
export const writePicture = async (base64: string, name: string) => {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  await deletePictures([name]);
  const uri = URL.createObjectURL(new Blob([bytes]));
  pictures.set(name, uri);
  return uri;
};
