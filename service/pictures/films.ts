import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

// `tools/make-films.mjs` makes them. Each scene of the guided tour has its own; one stands in for all other videos.

const folder = 'service/pictures/films';
const OTHER = 'other';
const PLACE = '/pictures/parts';

/** A player gets what describes the film first, and the film itself after that. */
const cut = (file: string) => {
  const film = readFileSync(`${folder}/${file}`);
  // Each box begins with its length.
  const start = film.indexOf('moof') - 4;
  return { head: film.subarray(0, start), body: film.subarray(start) };
};
const films = new Map(readdirSync(folder).map((file) => [basename(file, '.mp4'), cut(file)]));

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

/** A streamed video, or a part of one. `name` is that of the folder it lies in. */
export const findFilm = (path: string) => {
  const [name = '', file = ''] = path.split('/').slice(-2);
  if (file.endsWith('.m3u8')) {
    const playlist = playlistOf(films.has(name) ? name : OTHER);
    return { name, type: 'application/vnd.apple.mpegurl', body: Buffer.from(playlist) };
  }
  const film = path.startsWith(`${PLACE}/`) ? films.get(name) : undefined;
  return film && { name, type: 'video/mp4', body: file === 'head.mp4' ? film.head : film.body };
};
