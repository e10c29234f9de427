/** A picture or document on the device, as pickers and cameras give it. */
export interface DeviceFile {
  uri: string;
  /** The media type. */
  type: string;
  name: string;
}

/** What a form can hold to send the file: phones read it from its address. */
export const toFormFile = async (file: DeviceFile): Promise<DeviceFile | File> => file;
