import { logFailure } from '../../../../core/store/logFailure';

/** Pictures of documents that an app left which was ended in the middle, or which somebody leaves who logs out. */
export const forgetPictures = () =>
  logFailure(import('../../documents/scanner').then((scanner) => scanner.forgetPictures()));
