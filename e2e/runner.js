import TestRunner from 'jest-runner';

/** Runs browser tests in a turn of their own, half as many at once: beside each test works a browser. */
export default class BrowserTestRunner extends TestRunner {
  constructor(globalConfig, context) {
    super({ ...globalConfig, maxWorkers: Math.ceil(globalConfig.maxWorkers / 2) }, context);
  }
}
