// A drawing is a list of absolute commands: { type: 'M' | 'L' | 'Q' | 'C' | 'Z', x, y, x1, y1, x2, y2 }.

const pairs = [
  ['x1', 'y1'],
  ['x2', 'y2'],
  ['x', 'y'],
];

export const transform = (commands, move) =>
  commands.map((command) => {
    const moved = { type: command.type };
    for (const [x, y] of pairs) if (x in command) [moved[x], moved[y]] = move(command[x], command[y]);
    return moved;
  });

const mix = (a, b, t) => a + (b - a) * t;
const along = (points, t) => {
  let level = points;
  while (level.length > 1)
    level = level.slice(1).map((p, i) => [mix(level[i][0], p[0], t), mix(level[i][1], p[1], t)]);
  return level[0];
};

/** Straightened outlines, one list of points per sub-path. */
export const flatten = (commands, steps = 8) => {
  const outlines = [];
  let at;
  for (const command of commands) {
    if (command.type === 'Z') continue;
    const points = pairs.filter(([x]) => x in command).map(([x, y]) => [command[x], command[y]]);
    if (command.type === 'M') outlines.push([points[0]]);
    else if (command.type === 'L') outlines.at(-1).push(points[0]);
    else for (let i = 1; i <= steps; i++) outlines.at(-1).push(along([at, ...points], i / steps));
    at = points.at(-1);
  }
  return outlines;
};

export const bounds = (commands) => {
  const points = flatten(commands, 16).flat();
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
};

/** Fills the box [left, top, right, bottom]. */
export const fit = (commands, [left, top, right, bottom]) => {
  const [x0, y0, x1, y1] = bounds(commands);
  const sx = (right - left) / (x1 - x0);
  const sy = (bottom - top) / (y1 - y0);
  return transform(commands, (x, y) => [left + (x - x0) * sx, top + (y - y0) * sy]);
};

/** Path data with relative coordinates: a third shorter than absolute ones. */
export const pathData = (commands, digits = 1) => {
  const unit = 10 ** digits;
  const whole = (value) => Math.round(value * unit);
  let at = [0, 0];
  let start = at;
  let data = '';
  for (const command of commands) {
    if (command.type === 'Z') {
      data += 'z';
      at = start;
      continue;
    }
    const points = pairs
      .filter(([x]) => x in command)
      .map(([x, y]) => [whole(command[x]), whole(command[y])]);
    const numbers = points.flatMap(([x, y]) => [(x - at[0]) / unit, (y - at[1]) / unit]);
    data += command.type.toLowerCase();
    numbers.forEach((number, i) => {
      const text = String(number).replace(/^(-?)0\./, '$1.');
      data += i === 0 || text.startsWith('-') ? text : ` ${text}`;
    });
    at = points.at(-1);
    if (command.type === 'M') start = at;
  }
  return data;
};
