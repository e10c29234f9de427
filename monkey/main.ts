// Uses the app at random on simulated phones, and reports faults: see docs/tools.md.
import { parseArgs } from 'node:util';

import { replay } from './replay.ts';
import { run } from './run.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    minutes: { type: 'string', default: '5' },
    seed: { type: 'string', default: String(Date.now()) },
    investor: { type: 'string' },
    weather: { type: 'string' },
    steps: { type: 'string', default: '60' },
    again: { type: 'string' },
  },
});

if (values.again) await replay(values.again);
else await run(positionals[0] === 'android' ? 'android' : 'ios', values);
process.exit();
