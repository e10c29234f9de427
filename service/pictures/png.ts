/*
 * Packs computed pixels into a PNG: raw rows are filled into one buffer, compressed, and wrapped
 * into chunks between a header and an end mark.
 */
import { crc32, deflateSync } from 'node:zlib';

type Pixel = [red: number, green: number, blue: number, opacity?: number];

const chunk = (type: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  // The checksum covers type and data, but not the length.
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
};

/** Encodes a PNG from computed pixels. The first one decides whether all have an opacity. */
export const encodePng = (width: number, height: number, pixel: (x: number, y: number) => Pixel) => {
  const channels = pixel(0, 0).length;
  // One extra byte per row holds its filter type: 240 RGB pixels take 721 bytes.
  const rows = Buffer.alloc(height * (1 + width * channels));
  let place = 0;
  for (let y = 0; y < height; y++) {
    place++; // filter type of the row: none
    for (let x = 0; x < width; x++) {
      const values = pixel(x, y);
      for (let channel = 0; channel < channels; channel++) rows[place++] = values[channel]!;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // 8 bits per channel; colour type 6 is RGB with opacity, 2 is without.
  header.set([8, channels === 4 ? 6 : 2, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};
