// Strokes of a dry brush. Bare specks are holes that never touch an edge, so both fill rules show them.

export const dice = (seed) => {
  // The same seed gives the same series from 0 up to but not including 1. Each call moves the
  // state on, so adding or reordering calls in a brush changes everything drawn after them.
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
};

/**
 * Closes a soft outline: the given points only pull the curve, which passes through the midpoints
 * between neighbours. It starts midway between the last and first points, and the wrap at the end
 * leads back there.
 */
const smooth = (points) => {
  const middle = (a, b) => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
  const [x, y] = middle(points.at(-1), points[0]);
  return [
    { type: 'M', x, y },
    ...points.map((point, i) => {
      const [x, y] = middle(point, points[(i + 1) % points.length]);
      return { type: 'Q', x1: point[0], y1: point[1], x, y };
    }),
    { type: 'Z' },
  ];
};

const sharp = (points) => [...points.map(([x, y], i) => ({ type: i ? 'L' : 'M', x, y })), { type: 'Z' }];

// A thin leaf between two places of a lane.
const speck = (place, from, to, lane, half) => {
  // `t` runs along the leaf and `side` across it. A quadratic curve goes half way to its control
  // point, so the 1.6 makes it bulge 0.8 of `half` on each side.
  const at = (t, side) => place(from + (to - from) * t, lane + side * half);
  const [a, b, c, d] = [at(0, 0), at(0.45, 1.6), at(1, 0), at(0.55, -1.6)];
  return [
    { type: 'M', x: a[0], y: a[1] },
    { type: 'Q', x1: b[0], y1: b[1], x: c[0], y: c[1] },
    { type: 'Q', x1: d[0], y1: d[1], x: a[0], y: a[1] },
    { type: 'Z' },
  ];
};

// Specks keep to lanes of their own, spaced along the way, so that no two meet.
const specks = (place, { from = 0, to = 1, lanes, amount, length, random }) => {
  const found = [];
  for (let lane = 0; lane < lanes; lane++) {
    // Four lanes lie at -0.5625, -0.1875, 0.1875 and 0.5625, which leaves a margin to both edges
    // at -1 and 1.
    const offset = ((lane + 0.5) / lanes) * 1.5 - 0.75;
    for (let t = from + random() * length; t < to; ) {
      const reach = length * (0.4 + random());
      // A speck that would pass `to` is dropped, so none reaches the broken end.
      if (t + reach < to && random() < amount(t)) {
        found.push(...speck(place, t, t + reach, offset, (0.16 + random() * 0.3) / lanes));
      }
      // The step is at least 1.25 times the reach, so the next speck in the lane starts after this
      // one has ended.
      t += reach * 1.25 + length * random() * 0.5;
    }
  }
  return found;
};

/** A stroke along `line` (t → [x, y]), `width(t)` wide, full at its start and broken into streaks at its end. */
export const brushStroke = (line, { width, seed = 1, dry = 0.3, steps = 22, streaks = 5 }) => {
  const random = dice(seed);
  // Turns a place along the stroke and across it, with -1 and 1 as its edges, into a point. The
  // direction comes from two points close by, so `line` must also accept values slightly below 0
  // and above 1.
  const place = (t, side) => {
    const [x, y] = line(t);
    const [ax, ay] = line(t - 0.004);
    const [bx, by] = line(t + 0.004);
    // Where the line stands still the length is 0, and the 1 avoids dividing by it.
    const long = Math.hypot(bx - ax, by - ay) || 1;
    const half = (side * width(t)) / 2;
    return [x - ((by - ay) / long) * half, y + ((bx - ax) / long) * half];
  };
  const rough = () => 1 - random() * 0.14;
  const end = 1 - dry;
  // The outline runs out along one edge and back along the other, each up to 14 per cent short of
  // full width. With the default `dry` both keep to the first 0.7 of the stroke.
  const top = Array.from({ length: steps }, (_, i) => place((i / steps) * end, -rough()));
  const bottom = Array.from({ length: steps }, (_, i) => place((1 - i / steps) * end, rough()));
  const fringe = [];
  // The streaks go from side -1 to side 1, so they join the two edges in order. By default a tip
  // lies between 0.805 and 1.
  for (let i = 0; i < streaks; i++) {
    const [near, far] = [(i / streaks) * 2 - 1, ((i + 1) / streaks) * 2 - 1];
    const tip = end + dry * (0.35 + random() * 0.65);
    fringe.push(
      place(end + dry * 0.05, near + 0.06),
      place(tip, (near + far) / 2),
      place(end + dry * 0.08, far - 0.06),
    );
    // A notch cut back between two streaks; after the last one the other edge follows directly.
    if (i < streaks - 1) fringe.push(place(end - dry * random() * 0.6, far));
  }
  const start = [place(0.012, 0.5), place(0, 0.1), place(0.015, -0.5)];
  // The holes stop at 0.7 of `dry` before the end, while notches cut back at most 0.6, so a hole
  // cannot open into a notch.
  const holes = specks(place, {
    from: 0.12,
    to: end - dry * 0.7,
    lanes: 4,
    amount: (t) => 0.1 + t * 0.6,
    length: 0.07,
    random,
  });
  return [...sharp([...top, ...fringe, ...bottom, ...start]), ...holes];
};

/** A ring painted in one turn, thick and thin, in a square of side 2 around (0, 0). */
export const brushRing = ({ seed = 1, thick = 0.085, thin = 0.03, turn = 0, steps = 64 }) => {
  const random = dice(seed);
  // Stays between 0 and 1, since 0.32 and 0.18 add up to 0.5; the depth therefore stays between
  // `thin` and `thick`.
  const wave = (angle) => 0.5 + 0.32 * Math.sin(angle + turn) + 0.18 * Math.sin(3 * angle + turn * 2);
  const depth = (angle) => thin + (thick - thin) * wave(angle);
  const outer = (angle) => 1 - 0.014 * (1 + Math.sin(2 * angle + turn * 3));
  // Side 1 is the outer edge and -1 the inner. The radius does not exceed 1, so the ring keeps to
  // its square.
  const place = (t, side) => {
    const angle = t * 2 * Math.PI;
    const radius = outer(angle) - (depth(angle) * (1 - side)) / 2;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  };
  const edge = (side, jitter) =>
    Array.from({ length: steps }, (_, i) => place(i / steps, side * (1 - random() * jitter)));
  const holes = specks(place, {
    lanes: 4,
    amount: (t) => 0.15 + 0.5 * wave(t * 2 * Math.PI + 2),
    length: 0.022,
    random,
  });
  // The inner edge is reversed to run against the outer one, so the middle stays open under the
  // nonzero rule too.
  return [...smooth(edge(1, 0.16)), ...smooth(edge(-1, 0.3).reverse()), ...holes];
};

/**
 * Radii between 0.988 and 1 give a slightly uneven circle, made the same way from the same seed.
 */
export const disc = ({ seed = 1, steps = 14 }) => {
  const random = dice(seed);
  return smooth(
    Array.from({ length: steps }, (_, i) => {
      const angle = (i / steps) * 2 * Math.PI;
      const radius = 1 - random() * 0.012;
      return [radius * Math.cos(angle), radius * Math.sin(angle)];
    }),
  );
};

/** A point on the curve through the control points given. */
export const curve =
  (...points) =>
  (t) => {
    // Each round replaces the points by places a share `t` between neighbours until one is left.
    // (0, 0), (10, 0), (10, 10) at 0.5 give (5, 0) and (10, 5), then (7.5, 2.5). Values outside 0
    // to 1 extend the curve, which the strokes rely on.
    let level = points;
    while (level.length > 1) {
      level = level
        .slice(1)
        .map(([x, y], i) => [level[i][0] + (x - level[i][0]) * t, level[i][1] + (y - level[i][1]) * t]);
    }
    return level[0];
  };

/** A painted arrow: a bent shaft that stops short of an open head, so that nothing overlaps. */
export const brushArrow = (points, { width = 5, head = 18, spread = 0.66, seed = 1 }) => {
  const shaft = curve(...points);
  const tip = points.at(-1);
  const [bx, by] = shaft(0.8);
  // The angle from the tip back along the shaft's last fifth, so the head follows the bend.
  const back = Math.atan2(by - tip[1], bx - tip[0]);
  const out = (angle, reach) => [tip[0] + reach * Math.cos(angle), tip[1] + reach * Math.sin(angle)];
  // Lies beyond the tip because the curve does not reach its control points; used twice, it brings
  // the head's bend close to the tip itself.
  const apex = out(back + Math.PI, head * 0.22);
  const bend = curve(out(back + spread, head), apex, apex, out(back - spread, head));
  // Leaves a gap of 0.62 of the width, measured on the straight distance: 3.1 of 100 units gives
  // 0.969. The first and last points must differ, or this divides by zero.
  const stop = 1 - (width * 0.62) / Math.hypot(tip[0] - points[0][0], tip[1] - points[0][1]);
  // The shaft is painted from the head backwards, so its full start lies by the head and its
  // streaks at the tail. The head takes the next seed, so its roughness differs.
  return [
    ...brushStroke((t) => shaft((1 - t) * stop), {
      width: (t) => width * (0.6 + 0.5 * Math.sin(Math.PI * Math.min(1, t * 0.9 + 0.1))),
      seed,
      dry: 0.2,
      streaks: 3,
    }),
    ...brushStroke(bend, { width: (t) => width * (1 - 0.25 * t), seed: seed + 1, dry: 0.16, streaks: 3 }),
  ];
};
