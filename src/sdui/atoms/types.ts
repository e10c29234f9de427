import type { ComponentType } from 'react';

import type {
  Atom_Image_PropsFragment,
  Atom_Text_PropsFragment,
  Atom_Tile_PropsFragment,
  RenderableServerAtomsFragment,
  ServerAtomPrimitivesFragment,
} from '../../graphql/generated/operations';

export type Atom = RenderableServerAtomsFragment;
export type AtomOf<Kind extends Atom['__typename']> = Extract<Atom, { __typename: Kind }>;

/** Atoms inside a container. Queries don't load further nested containers. */
export type Atoms = readonly (Atom | ServerAtomPrimitivesFragment | null)[] | null | undefined;

export type TextAtom = Atom_Text_PropsFragment;
export type ImageAtom = Atom_Image_PropsFragment;
export type TileAtom = Atom_Tile_PropsFragment;

/** Renders the atoms inside a container. Passed as a prop to avoid an import cycle. */
export type WithAtoms = { AtomList: ComponentType<{ atoms: Atoms }> };

export type AtomProps<Kind extends Atom['__typename']> = { section: AtomOf<Kind> };
