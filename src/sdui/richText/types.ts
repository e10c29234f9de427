type Asset = {
  id?: string | null;
  value?: { width?: number | null; height?: number | null; url?: string | null } | null;
};

/** A document of the content service, with the pictures that it names by their ids. */
export type RichText = {
  json?: unknown;
  links?: { assets?: readonly (Asset | null)[] | null } | null;
};

export type RichTextLinks = RichText['links'];
