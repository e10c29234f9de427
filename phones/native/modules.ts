import { reportFault } from './outside.ts';
import { packageModules } from './packages.ts';
import { onOtherSystem, reactNativeModules } from './reactNativeModules.ts';

/** Optional modules that packages look for: older alternatives and developer tools. */
const optionalModules = new Set(
  `NativeUnimoduleProxy NativeModulesProxy PlatformLocalStorage RNC_AsyncSQLiteDBStorage RNEdgeToEdge
  EXDevLauncher ExpoGo ExpoObserve FrameRateLogger`.split(/\s+/),
);

export const reportMissing = (name: string) => {
  if (!optionalModules.has(name) && !onOtherSystem.includes(name))
    reportFault(`The build has no native module ${name}`);
};

/** Adds functions that do nothing, for calls whose result no test needs. */
const withDefaults = (module: Record<string, any>) =>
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
  modules[name] = withDefaults(module);
}

/** Installs the global object in which React Native looks for modules. */
export const setModules = () =>
  Object.assign(globalThis, {
    nativeModuleProxy: new Proxy(modules, {
      get: (own, name: string) => {
        if (!own[name]) reportMissing(name);
        return own[name] ?? null;
      },
    }),
    __nativeComponentRegistry__hasComponent: () => true,
  });
