export interface Thing {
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
  things: Thing[];
  isBusy: boolean;
  hasPictures: boolean;
  now: number;
  /** Buttons of an open system alert. */
  alert?: string[];
}

/** One step of a walk, in the form in which it is saved. */
export interface Act {
  does: Thing['does'] | 'back' | 'link' | 'alert' | 'leave' | 'offline' | 'online' | 'home';
  /** Target: the name of a button, a link, or the seconds in the background. */
  name?: string;
  /** Index among things with the same name. */
  nth?: number;
  text?: string;
  /** Whether the keyboard's return key was pressed afterwards. */
  isSent?: boolean;
  /** Milliseconds until the next look at the screen. */
  wait: number;
  /** Keeps looking until the page has settled. */
  isPatient?: boolean;
}

/** Things that match a step. Several on a page may have the same name. */
const alike = ({ things }: Pick<Screen, 'things'>, { does, name = '' }: Pick<Act, 'does' | 'name'>) =>
  things.filter((thing) => !thing.isOff && thing.does === does && thing.name === name);

/** Identifies a thing for a step. */
export const nameThing = (screen: Pick<Screen, 'things'>, thing: Thing) => {
  const { does, name } = thing;
  return { does, name, nth: alike(screen, thing).indexOf(thing) };
};

export const findThing = (screen: Screen, act: Act) => alike(screen, act)[act.nth ?? 0];

/** A completed step, with its page and what was logged meanwhile. */
export interface Done extends Act {
  page: string;
  notes: string[];
}
