import type { DeviceFile, FormFile } from './formFile';

export const toFormFile = async ({ uri, type, name }: DeviceFile): Promise<FormFile> => {
  const content = await fetch(uri);
  return new File([await content.blob()], name, { type });
};
