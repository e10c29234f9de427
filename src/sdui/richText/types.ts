type Asset = {
  id?: string | null;
  value?: { width?: number | null; height?: number | null; url?: string | null } | null;
};

/** A rich text document from the CMS, with its images by id. */
export type RichText = {
  json?: unknown;
  links?: { assets?: readonly (Asset | null)[] | null } | null;
};

export type RichTextLinks = RichText['links'];
