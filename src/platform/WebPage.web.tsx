import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { WebPageProps } from './WebPage.types';

/** A page of the web, as large as its parent. Where its links lead is out of sight here. */
export const WebPage = ({ ref, uri, title = uri, onShown, onMessage, loading, isPicture = false }: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage?.({ data, url: origin });
    };
    addEventListener('message', receive);
    return () => removeEventListener('message', receive);
  }, [onMessage]);
  useImperativeHandle(
    ref,
    () => ({ postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*') }),
    [],
  );
  const tellOfLoad = useEffectEvent(() => onShown?.(undefined));
  useEffect(() => tellOfLoad(), [uri]);
  return (
    <>
      {!isLoaded && loading}
      <iframe
        ref={frame}
        src={uri}
        title={title}
        sandbox="allow-forms allow-scripts allow-same-origin"
        allow={isPicture ? 'autoplay' : undefined}
        onLoad={() => {
          setIsLoaded(true);
          onShown?.(uri);
        }}
        style={{ border: 'none', flex: 1 }}
      />
    </>
  );
};
