import { SOCURE_PUBLIC_KEY } from '../../../core/config/config';
import { idvDovUploadsLogger } from '../../../core/reporting/loggers';
import { deletePictures, writePicture } from '../../../platform/files';
import { captureIdentity } from '../../../platform/identityCapture';
import type { CapturedIdentity } from '../../../platform/identityCapture.types';
import type { PickedFile } from './documentsState';
import { deleteScannedFile } from './upload';

const logger = idvDovUploadsLogger.createChildLogger('DocumentScanner');

type Flow = 'license' | 'license_selfie' | 'passport';
type Picture = keyof CapturedIdentity['capturedImages'];

const fileNames: Record<Flow, Partial<Record<Picture, string>>> = {
  license: { lic_front: 'License-Front.jpeg', lic_back: 'License-Back.jpeg' },
  license_selfie: { lic_front: 'License-front.jpeg', lic_back: 'License-back.jpeg', selfie: 'Selfie.jpeg' },
  passport: { passport: 'Passport.jpeg' },
};

const SIGNED_PAGE = 'Signed-Document.png';

const openDocVScanner = (flow: Flow) =>
  new Promise<CapturedIdentity>((resolve, reject) => {
    const configuration = flow === 'passport' ? { document_type: flow } : { flow: { name: flow } };
    captureIdentity(SOCURE_PUBLIC_KEY, JSON.stringify(configuration), resolve, reject);
  });

const store = async (base64: string | undefined, mimetype: string, filename: string): Promise<PickedFile | null> => {
  if (!base64) return null;
  try {
    return { uri: await writePicture(base64, filename), mimetype, filename };
  } catch (error) {
    logger.error('Failed to write base64 as image file', error);
    return null;
  }
};

/** Opens the scanner. Resolves to its pictures. If one is missing, deletes the others. */
const scan = async (flow: Flow) => {
  logger.log(`Scanning: ${flow}`);
  let captured: CapturedIdentity;
  try {
    captured = await openDocVScanner(flow);
  } catch (error) {
    // The vendor's kit also ends a canceled scan with an error.
    logger.error(`Failed to scan: ${flow}`, error);
    return 'not scanned';
  }
  const entries = await Promise.all(
    Object.entries(fileNames[flow]).map(
      async ([picture, name]) =>
        [picture, await store(captured.capturedImages[picture as Picture], 'image/jpeg', name)] as const,
    ),
  );
  const missing = entries.filter(([, file]) => !file).map(([picture]) => picture);
  const files = Object.fromEntries(entries) as Partial<Record<Picture, PickedFile | null>>;
  if (!missing.length) return { uuid: captured.docUUID, files: files as Partial<Record<Picture, PickedFile>> };
  logger.error(`Didn't get all the files from scanning. Missing files: ${missing.join(', ')}`);
  await Promise.all(entries.flatMap(([, file]) => (file ? [deleteScannedFile(file.uri)] : [])));
  return 'incomplete';
};

export const scanLicense = (withSelfie: boolean) => scan(withSelfie ? 'license_selfie' : 'license');

export const scanPassport = () => scan('passport');

/** Writes the picture of a signed page to a file. */
export const storeSignedPage = (base64: string) => store(base64, 'image/png', SIGNED_PAGE);

const allNames = [...Object.values(fileNames).flatMap((names) => Object.values(names)), SIGNED_PAGE];

/** Deletes pictures that remain after a crash or a log-out. */
export const forgetPictures = () => deletePictures(allNames);
