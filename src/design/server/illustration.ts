/*
 * Gives an illustration the same light and dark asset shape as images from the service, so
 * `upload_108` in dark mode becomes `rebrand/illustrations/upload_108_dark.svg`.
 */
import { getPublicAWSUrl } from '../../core/rest/contentUrls';

/** A published illustration by folder and name: `illustration('small-108/upload-documents_108')`. */
export const illustration = (name: string) => {
  const addressIn = (mode: 'light' | 'dark') => getPublicAWSUrl(`rebrand/illustrations/${name}_${mode}.svg`);
  const assetUri = {
    __typename: 'ImageAssetUriLightDark',
    light: addressIn('light'),
    dark: addressIn('dark'),
  } as const;
  return { assetUri };
};
