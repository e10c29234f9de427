import { lazy, Suspense } from 'react';

const Page = lazy(async () => ({ default: (await import('./GalleryPage')).GalleryPage }));

/** The page of widgets, where the address asks for it in place of the app. */
export const Gallery = /^\/gallery(\/|$)/.test(window.location.pathname)
  ? () => (
      <Suspense>
        <Page />
      </Suspense>
    )
  : undefined;
