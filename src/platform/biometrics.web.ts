// A browser page can't ask who is sitting in front of it.
export const hasDeviceHardware = async () => false;

export const hasDeviceEnrolled = async () => false;

export const promptForBiometrics = async (_message: string) => false;

export const trustBiometrics = async (_message: string) => {};

export const distrustBiometrics = async () => {};
