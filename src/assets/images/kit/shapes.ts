export type Point = readonly [x: number, y: number];

const round = (value: number) => Math.round(value * 10) / 10;

/**
 * An arm or a leg from `start` over `mid` to `end` that gets narrower on its way (`widths`: half the width at
 * both ends), with a round shoulder. `reach` below 1 stops early, which makes a sleeve out of an arm.
 */
export const limb = (start: Point, mid: Point, end: Point, widths: readonly [number, number], reach = 1) => {
  const steps = 10;
  const spine = Array.from({ length: steps + 1 }, (_, step): Point => {
    const t = (step / steps) * reach;
    // Twice the curve towards the joint: bent like a limb, not like a hose.
    const pull = 2 * t * (1 - t);
    const [a, b] = [(1 - t) ** 2 * (1 - pull * 0.5), t ** 2 * (1 - pull * 0.5)];
    const c = 1 - a - b;
    return [a * start[0] + c * mid[0] + b * end[0], a * start[1] + c * mid[1] + b * end[1]];
  });
  const side = (sign: number) =>
    spine.map((point, at): Point => {
      const before = spine[Math.max(0, at - 1)]!;
      const after = spine[Math.min(steps, at + 1)]!;
      const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
      const half = ((widths[0] + (widths[1] - widths[0]) * (at / steps) * reach) * sign) / length;
      return [point[0] - (after[1] - before[1]) * half, point[1] + (after[0] - before[0]) * half];
    });
  const line = (points: readonly Point[]) => points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L');
  const shoulder = `A${widths[0]} ${widths[0]} 0 0 0 ${line(side(1).slice(0, 1))}`;
  return `M${line(side(1))}L${line(side(-1).reverse())}${shoulder}z`;
};
