import { logFailure } from '../../../../core/store/logFailure';

/** Deletes document pictures that remain after a crash or a log-out. */
export const forgetPictures = () =>
  logFailure(import('../../documents/scanner').then((scanner) => scanner.forgetPictures()));
