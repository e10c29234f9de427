import Svg, { G, Line } from 'react-native-svg';

type Stroke = { from: [number, number]; to: [number, number]; color?: string; opacity: number };

type Artwork = { strokes: Stroke[]; square?: boolean; opacity?: number };

type ArtworkProps = { width: number; height: number };

const blue = '#6D86F5';
const pale = '#E8EAFD';
const lilac = '#C4CAF9';

/** Wide dashes that extend beyond the edges of a 375 by 812 screen. */
const artwork = ({ strokes, square = false, opacity = 1 }: Artwork) =>
  function DashArtwork(size: ArtworkProps) {
    return (
      <Svg {...size} viewBox="0 0 375 812" preserveAspectRatio="none" fill="none">
        <G opacity={opacity} strokeWidth={48} strokeLinecap={square ? 'square' : 'butt'}>
          {strokes.map(({ from: [x1, y1], to: [x2, y2], color = blue, opacity: strokeOpacity }) => (
            <Line key={`${x1} ${y1}`} x1={x1} y1={y1} x2={x2} y2={y2} stroke={color} opacity={strokeOpacity} />
          ))}
        </G>
      </Svg>
    );
  };

const left = { from: [-40, 470], to: [72, 358] } as const;
const topRight = { from: [262, 66], to: [400, -72] } as const;
const right = { from: [318, 690], to: [430, 578] } as const;
const top = { from: [96, 22], to: [170, -52] } as const;
const bottom = { from: [150, 850], to: [232, 768] } as const;

const stroke = (
  place: { from: readonly [number, number]; to: readonly [number, number] },
  opacity: number,
  color?: string,
) => ({ from: [...place.from], to: [...place.to], opacity, color }) as Stroke;

export const SvgA = artwork({
  strokes: [stroke(left, 0.75, lilac), stroke(topRight, 0.5, lilac), stroke(right, 1, pale)],
});

export const SvgADark = artwork({
  strokes: [stroke(left, 0.75), stroke(topRight, 0.5), stroke(right, 0.75)],
  opacity: 0.3,
});

const edges = (color?: string) => [
  stroke(top, 0.87, color),
  stroke(left, 0.88, color),
  stroke(right, 0.97, color),
  stroke(bottom, 0.8, color),
];

export const SvgB = artwork({ strokes: edges(pale), square: true });
export const SvgBDark = artwork({ strokes: edges(), square: true, opacity: 0.2 });

const upperHalf = (color?: string) => [stroke(topRight, 0.75, color), stroke(left, 0.5, color)];

export const SvgHalf = artwork({ strokes: upperHalf(lilac) });
export const SvgHalfDark = artwork({ strokes: upperHalf(), opacity: 0.3 });
