import { modulesIn } from '../folder.ts';
import type { DemoInvestor } from './demoInvestor.ts';

export const demoInvestors = modulesIn('investors').map(([, { investor }]) => investor as DemoInvestor);
