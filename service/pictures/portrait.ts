/*
 * Paints a portrait pixel by pixel, mostly from overlapping ellipses. The hash of the name picks
 * the colours, so a name gives the same portrait each time.
 */
import { hash, mix } from './photo.ts';
import { encodePng } from './png.ts';

type Colour = [number, number, number];

const grounds: Colour[] = [
  [169, 193, 255],
  [166, 243, 223],
  [255, 194, 179],
  [201, 182, 255],
];
const skins: Colour[] = [
  [241, 204, 176],
  [198, 146, 108],
  [120, 82, 60],
];

/** Head and shoulders, in colours derived from a name. */
export const drawPortrait = (name: string, size = 240) => {
  const seed = hash(name);
  const ground = grounds[seed % grounds.length]!;
  const skin = skins[(seed >>> 3) % skins.length]!;
  // The share of skin colour is 0, 1/6, 2/6 or 3/6, so hair stays darker than the skin.
  const hair = mix([40, 32, 30], skin, ((seed >>> 5) % 4) / 6);
  const shirt = mix(ground, [30, 40, 70], 0.7);
  const inside = (x: number, y: number, across: number, down: number, centre: number) =>
    ((x - 0.5) / across) ** 2 + ((y - centre) / down) ** 2 < 1;

  return encodePng(size, size, (px, py) => {
    const [x, y] = [px / size, py / size];
    // The first hit wins: the face covers the hair, which shows as a fringe above 0.32.
    if (inside(x, y, 0.15, 0.19, 0.42) && y > 0.32) return skin;
    if (inside(x, y, 0.18, 0.2, 0.38)) return hair;
    if (Math.abs(x - 0.5) < 0.06 && y > 0.5 && y < 0.7) return mix(skin, [0, 0, 0], 0.12);
    return inside(x, y, 0.34, 0.32, 1) ? shirt : ground;
  });
};
