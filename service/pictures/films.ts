import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

// Created by `tools/make-films.mjs`. Scenes of the guided tour have their own film, all other videos share one.

const folder = 'service/pictures/films';
const OTHER = 'other';
const PLACE = '/pictures/parts';
const PLAYLIST = 'application/vnd.apple.mpegurl';

/** Splits a film into its header, which players load first, and its content. */
const splitFilm = (file: string) => {
  const film = readFileSync(`${folder}/${file}`);
  // An MP4 box starts with its length.
  const start = film.indexOf('moof') - 4;
  return { whole: film, head: film.subarray(0, start), body: film.subarray(start) };
};
const films = new Map(readdirSync(folder).map((file) => [basename(file, '.mp4'), splitFilm(file)]));

const secondsOf = (name: string) => (name === OTHER ? 30 : 3);

const playlistOf = (name: string) => `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-PLAYLIST-TYPE:VOD
#EXT-X-TARGETDURATION:${secondsOf(name) + 1}
#EXT-X-MAP:URI="${PLACE}/${name}/head.mp4"
#EXTINF:${secondsOf(name)}.0,
${PLACE}/${name}/body.mp4
#EXT-X-ENDLIST
`;

// Captions show on iPhones and Android. Chromium ignores them.
const captioned: Record<string, { type: string; text: string }> = {
  'guidance.m3u8': {
    type: PLAYLIST,
    text: `#EXTM3U
#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="captions",NAME="English",LANGUAGE="en",DEFAULT=YES,AUTOSELECT=YES,URI="${PLACE}/captions.m3u8"
#EXT-X-STREAM-INF:BANDWIDTH=900000,CODECS="avc1.42E01E,opus",RESOLUTION=480x480,SUBTITLES="captions"
${PLACE}/film.m3u8
`,
  },
  'captions.m3u8': {
    type: PLAYLIST,
    text: `#EXTM3U
#EXT-X-PLAYLIST-TYPE:VOD
#EXT-X-TARGETDURATION:${secondsOf(OTHER)}
#EXTINF:${secondsOf(OTHER)}.0,
${PLACE}/captions.vtt
#EXT-X-ENDLIST
`,
  },
  'captions.vtt': {
    type: 'text/vtt',
    text: `WEBVTT

00:00.000 --> 00:08.000
[A low, steady note]

00:08.000 --> 00:30.000
[It goes on while hills pass by]
`,
  },
};

/** Finds a streamed video, or a part of one. Its folder names the film. */
export const findFilm = (path: string) => {
  const [name = '', file = ''] = path.split('/').slice(-2);
  const described = Object.hasOwn(captioned, file) ? captioned[file] : undefined;
  if (described) return { name, type: described.type, body: Buffer.from(described.text) };
  if (file.endsWith('.m3u8')) {
    const playlist = playlistOf(films.has(name) ? name : OTHER);
    return { name, type: PLAYLIST, body: Buffer.from(playlist) };
  }
  // Announcements ask for one file.
  if (file.includes('_announcement_')) return { name, type: 'video/mp4', body: films.get(OTHER)!.whole };
  const film = path.startsWith(`${PLACE}/`) ? films.get(name) : undefined;
  return film && { name, type: 'video/mp4', body: file === 'head.mp4' ? film.head : film.body };
};
