import { ServerSection } from '../sections/ServerSection';
import { atomRegistry } from './registry';
import type { Atom, Atoms } from './types';

export const DynamicContentAtom = ({ atom }: { atom: NonNullable<Atoms>[number] }) => (
  <ServerSection
    section={atom as Atom | null}
    registry={atomRegistry}
    feature="dynamic-content-atom"
    shared={{ AtomList: ServerAtomRenderer }}
  />
);

/** Draws the pieces of a page that the service has put together, one after the other. */
export const ServerAtomRenderer = ({ atoms }: { atoms: Atoms }) =>
  // The service gives them no ids, and their order stays.
  atoms?.map((atom, place) => <DynamicContentAtom key={place} atom={atom} />);
