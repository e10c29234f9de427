import { SvgUri, type UriProps } from 'react-native-svg';

import { generalLogger } from '../../core/reporting/loggers';

const leaveNote = (error: Error) => generalLogger.warn('A drawing could not be loaded', error);

/** A vector drawing from the web. One that can't be loaded leaves its place empty. */
export const RemoteSvg = (props: UriProps) => <SvgUri onError={leaveNote} {...props} />;
