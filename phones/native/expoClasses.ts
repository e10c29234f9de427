import * as core from '../../node_modules/expo-modules-core/build/polyfill/CoreModule.js';

// From these Expo makes all that its native side hands over. Any events may come from it.
export const SharedObject = core.SharedObject<any>;
export const expoClasses = { ...core };
