import type { Random } from '../data/random';
import type { Scan } from './pdf';

const WIDTH = 4000;
const MOST_ROWS = 5000;

/** Plots of land, street by street. */
const plots = (random: Random) =>
  Array.from({ length: 120 }, (_, index) => ({
    x: (index % 12) * 30,
    y: Math.floor(index / 12) * 45,
    width: random.int(18, 28),
    depth: random.int(25, 40),
  }));

const line = (x: number, y: number, toX: number, toY: number): string =>
  ['0', 'LINE', '8', 'PLOTS', '10', x, '20', y, '11', toX, '21', toY].join('\n');

/** A site plan that programs for drawings open. */
export const writeDrawing = (random: Random): Buffer => {
  const lines = plots(random).flatMap(({ x, y, width, depth }) => [
    line(x, y, x + width, y),
    line(x + width, y, x + width, y + depth),
    line(x + width, y + depth, x, y + depth),
    line(x, y + depth, x, y),
  ]);
  return Buffer.from(['0\nSECTION\n2\nENTITIES', ...lines, '0\nENDSEC\n0\nEOF\n'].join('\n'));
};

let paper: Buffer | undefined;

/** Paper with a grid on it, drawn once. */
const drawPaper = (): Buffer => {
  const row = Buffer.alloc(WIDTH, 245);
  for (let x = 0; x < WIDTH; x += 100) row[x] = 150;
  const dark = Buffer.alloc(WIDTH, 150);
  return Buffer.concat(Array.from({ length: MOST_ROWS }, (_, y) => (y % 100 === 0 ? dark : row)));
};

/** A plan as it comes from the scanner: from 400 kB to 20 MB, mostly small. */
export const scanPlan = (random: Random): Scan => {
  paper ??= drawPaper();
  const height = Math.round(100 + (MOST_ROWS - 100) * random.next() ** 3);
  return { width: WIDTH, height, pixels: paper.subarray(0, WIDTH * height) };
};
