/**
 * Formats the benchmarks' figures and prints each as a line with label, value and aim in aligned
 * columns.
 */
export const print = (what, value, aim = '') =>
  console.log(`${what.padEnd(66)}${String(value).padStart(12)}   ${aim}`.trimEnd());

/**
 * Small values keep two decimals: 9.5 gives 9.50 ms, 12.3 gives 12 ms.
 */
export const ms = (value) => `${value.toFixed(value < 10 ? 2 : 0)} ms`;
export const kB = (value) => `${(value / 1000).toFixed(0)} kB`;
export const MB = (value) => `${(value / 1e6).toFixed(1)} MB`;
export const times = (value) => `${value.toFixed(2)} x`;
/**
 * Sorts a copy; an even count yields the upper middle, so 1, 2, 3, 4 gives 3.
 */
export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
