import { continueOnboarding, startAccountOpeningForOnboarding } from '../../core/ports';
import type { Area } from '../area';
import { joining } from './joining/area';
import { opening } from './opening/area';

export const onboarding: Area = {
  name: 'Onboarding',
  slices: { ...opening.slices, ...joining.slices },
  routes: { ...opening.routes, signedIn: { ...opening.routes.signedIn, ...joining.routes.signedIn } },
  formerRoutes: opening.formerRoutes,
  customActions: {
    CONTINUE_ONBOARDING: { run: () => continueOnboarding() },
    NAVIGATE_RETIREMENT_START: { run: () => startAccountOpeningForOnboarding('ira') },
  },
  links: { ...opening.links, ...joining.links },
  fillPorts: () => {
    opening.fillPorts();
    joining.fillPorts();
  },
};
