// Not in TypeScript: the package's types lead to its sources, which fail our compiler settings.
export const captureView = async (view) => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', result: 'base64' });
};
