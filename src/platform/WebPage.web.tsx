import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { WebPageProps } from './WebPage.types';

const originOf = (address: string) => new URL(address, location.href).origin;

/** Address in a message that a page sends when its link is pressed. */
const readPressedLink = (data: unknown) => {
  try {
    const { type, url } = JSON.parse(String(data)) as { type?: unknown; url?: unknown };
    return type === 'open_link' && typeof url === 'string' ? url : undefined;
  } catch {
    return undefined;
  }
};

/**
 * A web page that fills its parent. The browser hides navigation inside the frame, so pages report pressed links by
 * message.
 */
export const WebPage = ({
  ref,
  uri,
  title = uri,
  mayLoad,
  onShown,
  onMessage,
  loading,
  isPicture = false,
}: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const [followed, setFollowed] = useState({ from: uri, to: uri });
  const address = followed.from === uri ? followed.to : uri;
  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      const link = readPressedLink(data);
      if (link === undefined) onMessage?.({ data, url: origin });
      // The frame may have navigated to another site by itself.
      else if (origin === originOf(address) && mayLoad?.(link, { isTopFrame: true }))
        setFollowed({ from: uri, to: link });
    };
    addEventListener('message', receive);
    return () => removeEventListener('message', receive);
  }, [onMessage, mayLoad, uri, address]);
  useImperativeHandle(
    ref,
    () => ({ postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*') }),
    [],
  );
  const notifyLoad = useEffectEvent(() => onShown?.(undefined));
  useEffect(() => notifyLoad(), [address]);
  return (
    <>
      {!isLoaded && loading}
      <iframe
        ref={frame}
        src={address}
        title={title}
        sandbox="allow-forms allow-scripts allow-same-origin"
        allow={isPicture ? 'autoplay' : undefined}
        onLoad={() => {
          setIsLoaded(true);
          onShown?.(address);
        }}
        style={{ border: 'none', flex: 1 }}
      />
    </>
  );
};
