import type { DeviceFile } from './formFile';

export const toFormFile = async ({ uri, type, name }: DeviceFile): Promise<DeviceFile | File> => {
  const content = await fetch(uri);
  return new File([await content.blob()], name, { type });
};
