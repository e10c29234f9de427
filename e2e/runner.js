import TestRunner from 'jest-runner';

/** Runs browser tests in a group of their own with half as many workers, because each also runs a browser. */
export default class BrowserTestRunner extends TestRunner {
  constructor(globalConfig, context) {
    super({ ...globalConfig, maxWorkers: Math.ceil(globalConfig.maxWorkers / 2) }, context);
  }
}
