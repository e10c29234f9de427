import { lazy, Suspense } from 'react';

const Page = lazy(async () => ({ default: (await import('./GalleryPage')).GalleryPage }));

/** The gallery page, if the address asks for it instead of the app. */
export const Gallery = /^\/gallery(\/|$)/.test(window.location.pathname)
  ? () => (
      <Suspense>
        <Page />
      </Suspense>
    )
  : undefined;
