/*
 * Checks that an SVG's aspect ratio comes from its root tag, ignoring inner shapes.
 */
import { proportionOf } from './WideDrawing';

// In the second case the viewBox, 50 / 200, wins over the square size.
test.each([
  ['its box', '<?xml version="1.0"?><svg xmlns="x" viewBox="0 0 390 195"><rect width="1" height="9"/></svg>', 0.5],
  ['commas in it', "<svg viewBox='10,10,200,50' width='24' height='24'>", 0.25],
  ['its size', '<svg width="100px" height="40px">', 0.4],
  ['nothing', '<svg><rect width="1" height="9"/></svg>', undefined],
  ['an error page', '<html></html>', undefined],
])('the aspect ratio of an SVG is read from %s', (_, xml, expected) => {
  expect(proportionOf(xml)).toBe(expected);
});
