import * as core from '../../node_modules/expo-modules-core/build/polyfill/CoreModule.js';

// Base classes of Expo's native objects. They accept any event.
export const SharedObject = core.SharedObject<any>;
export const expoClasses = { ...core };
