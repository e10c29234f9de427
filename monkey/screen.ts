export interface Control {
  does: 'press' | 'type' | 'switch' | 'adjust' | 'refresh';
  name: string;
  tag: number;
  isOff?: boolean;
  isFilled?: boolean;
}

/** Visible state of the phone. */
export interface Screen {
  page: string;
  isSignedIn: boolean;
  isSheet: boolean;
  texts: string[];
  controls: Control[];
  isBusy: boolean;
  hasPictures: boolean;
  now: number;
  /** Buttons of an open system alert. */
  alert?: string[];
}

/** One step of a walk, in the form in which it is saved. */
export interface Step {
  does: Control['does'] | 'back' | 'link' | 'alert' | 'leave' | 'offline' | 'online' | 'home';
  /** Target: the name of a button, a link, or the seconds in the background. */
  name?: string;
  /** Index among controls with the same name. */
  nth?: number;
  text?: string;
  /** Whether the keyboard's return key was pressed afterwards. */
  isSent?: boolean;
  /** Milliseconds until the next look at the screen. */
  wait: number;
  /** Keeps looking until the page has settled. */
  isPatient?: boolean;
}

/** Controls that match a step. Several on a page may have the same name. */
const matchingControls = ({ controls }: Pick<Screen, 'controls'>, { does, name = '' }: Pick<Step, 'does' | 'name'>) =>
  controls.filter((control) => !control.isOff && control.does === does && control.name === name);

/** Identifies a control for a step. */
export const identifyControl = (screen: Pick<Screen, 'controls'>, control: Control) => {
  const { does, name } = control;
  return { does, name, nth: matchingControls(screen, control).indexOf(control) };
};

export const findControl = (screen: Screen, step: Step) => matchingControls(screen, step)[step.nth ?? 0];

/** A completed step, with its page and what was logged meanwhile. */
export interface CompletedStep extends Step {
  page: string;
  notes: string[];
}
