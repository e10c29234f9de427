import { DashA, DashB, DashM } from './dashes';
import { GifBackground } from './GifBackground';
import { VideoBackground } from './VideoBackground';

/** Pages with decorations. */
export const Background = { DashA, DashB, DashM, Gif: GifBackground, Video: VideoBackground };
