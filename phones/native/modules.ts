import { tellFault } from './outside.ts';
import { packageModules } from './packages.ts';
import { onOtherSystem, reactNativeModules } from './reactNativeModules.ts';

/** Packages look for these, too, and do without them: older ways to the same thing, and what helps developers. */
const dispensable = new Set(
  `NativeUnimoduleProxy NativeModulesProxy PlatformLocalStorage RNC_AsyncSQLiteDBStorage RNEdgeToEdge
  EXDevLauncher ExpoGo ExpoObserve FrameRateLogger`.split(/\s+/),
);

export const tellMissing = (name: string) => {
  if (!dispensable.has(name) && !onOtherSystem.includes(name)) tellFault(`The build has no native module ${name}`);
};

/** Does nothing when a function is called that no road needs an answer of. */
const lenient = (module: Record<string, any>) =>
  new Proxy(module, {
    get: (own, name) => {
      if (name in own || typeof name !== 'string' || ['then', '$$typeof', '__esModule'].includes(name)) {
        return own[name as string];
      }
      own[name] = (...args: unknown[]) => {
        const [done] = args;
        if (/^(get|is)[A-Z]/.test(name) && typeof done === 'function') done(false);
      };
      return own[name];
    },
  });

const modules: Record<string, object> = {};
for (const [name, module] of Object.entries({ ...reactNativeModules, ...packageModules })) {
  modules[name] = lenient(module);
}

/** Where React Native looks for modules. */
export const setModules = () =>
  Object.assign(globalThis, {
    nativeModuleProxy: new Proxy(modules, {
      get: (own, name: string) => {
        if (!own[name]) tellMissing(name);
        return own[name] ?? null;
      },
    }),
    __nativeComponentRegistry__hasComponent: () => true,
  });
