// Not in TypeScript: the package leads the compiler to its own sources, which keep other rules.
export const captureView = async (view) => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', result: 'base64' });
};
