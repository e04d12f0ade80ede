/**
 * Plays the music of "Others don't see a problem" and writes it to the app's audio folder:
 *
 *   apt-get install ffmpeg
 *   npx tsx tools/song.ts
 *
 * A slow tune on the five notes of Bhupali (Mohanam), for a flute and plucked strings over a drone. It begins low and
 * halting, gets going, and comes home.
 */
import { execFileSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { join } from 'node:path';

const result = join(import.meta.dirname, '../src/assets/audio/BreakingBarriers/gem.m4a');

const LENGTH = 219;
const RATE = 32000;
const BEAT = 0.9;
const BEATS_IN_LINE = 8;
const SA = 293.66;

/** Small letters lie in the octave below, digits in the one above. */
const ratios: Record<string, number> = {
  s: 1 / 2,
  p: 3 / 4,
  d: 5 / 6,
  S: 1,
  R: 9 / 8,
  G: 5 / 4,
  P: 3 / 2,
  D: 5 / 3,
  1: 2,
  2: 9 / 4,
  3: 5 / 2,
};

/** One sign a beat: "-" holds a note, "." is a rest. */
const halting = ['S-..dS-.', 'dSR-G--.', 'G-RS-d-.', 'pdR-S--.'];
const tune = ['G-GRSRG-', 'P-GRG--.', 'G-PDP-GR', 'SRGRS--.'];
const rising = ['G-PD1-1-', 'D121D-P.', 'PD1232-1', 'D-PGP--.'];
const home = ['D-PG-RG.', 'R-Sd-pd.', 'S-RG-R--', 'S------.'];

/** What the strings ripple over under each of a verse's four lines, two notes to a beat. */
const ripples = ['spSRGRSp', 'sdSGPGSd', 'pdRGPGRd', 'spSRGRSp'];

const verses = [
  { lines: halting, lead: 'strings', ripple: 0 },
  { lines: tune, lead: 'strings', ripple: 0.03 },
  { lines: tune, lead: 'flute', ripple: 0.05 },
  { lines: rising, lead: 'flute', ripple: 0.06 },
  { lines: rising, lead: 'strings', ripple: 0.05 },
  { lines: tune, lead: 'flute', ripple: 0.06 },
  { lines: home, lead: 'flute', ripple: 0.03 },
] as const;

const sound = new Float32Array(LENGTH * RATE);

function add(start: number, seconds: number, wave: (time: number) => number): void {
  const first = Math.round(start * RATE);
  const count = Math.min(seconds * RATE, sound.length - first);
  for (let at = 0; at < count; at += 1) sound[first + at]! += wave(at / RATE);
}

/** From 0 to 1 without a click. */
const swell = (time: number, over: number) => Math.sin((Math.PI / 2) * Math.min(1, time / over)) ** 2;

/** The higher overtones of a string die away first. */
function pluck(start: number, pitch: number, level: number, { rings = 3.6, attack = 0.008, overtones = 5 } = {}): void {
  add(start, rings, (time) => {
    let sum = 0;
    for (let tone = 1; tone <= overtones; tone += 1) {
      sum += (Math.sin(2 * Math.PI * pitch * tone * time) * Math.exp((-time * (3 + tone)) / rings)) / tone ** 1.5;
    }
    return level * sum * swell(time, attack) * swell(rings - time, 0.3);
  });
}

/** A long note begins straight and then trembles a little. */
function blow(start: number, pitch: number, held: number): void {
  const seconds = held + 0.18;
  add(start, seconds, (time) => {
    const turn = 2 * Math.PI * pitch * time + (pitch / 1200) * swell(time, 1.4) * Math.sin(2 * Math.PI * 4.8 * time);
    const tone = Math.sin(turn) + 0.22 * Math.sin(2 * turn) + 0.07 * Math.sin(3 * turn);
    return 0.13 * tone * swell(time, 0.16) * swell(seconds - time, 0.34);
  });
}

const pitchOf = (sign: string) => SA * ratios[sign]!;

for (let round = 0; round * 4 * BEAT < LENGTH - 7; round += 1) {
  [3 / 8, 1 / 2, 1 / 2, 1 / 4].forEach((ratio, string) =>
    pluck((round * 4 + string) * BEAT, SA * ratio, 0.04, { rings: 7, attack: 0.12, overtones: 8 }),
  );
}

verses.forEach(({ lines, lead, ripple }, verse) =>
  lines.forEach((line, row) => {
    // The drone has the first line to itself.
    const start = (1 + verse * lines.length + row) * BEATS_IN_LINE * BEAT;
    for (const { 0: note, index } of line.matchAll(/\w-*/g)) {
      if (lead === 'flute') blow(start + index * BEAT, pitchOf(note[0]!), note.length * BEAT);
      else pluck(start + index * BEAT, pitchOf(note[0]!), 0.24);
    }
    [...ripples[row]!.repeat(2)].forEach((sign, at) =>
      pluck(start + (at * BEAT) / 2, pitchOf(sign), at % 2 ? ripple * 0.7 : ripple, { rings: 2.2 }),
    );
  }),
);

const room = 'aecho=0.8:0.8:67|131|211|347:0.22|0.18|0.14|0.1';
const finish = `${room},loudnorm=I=-19:LRA=11,afade=t=in:d=2,afade=t=out:st=${LENGTH - 8}:d=8,atrim=end=${LENGTH}`;
const input = `-loglevel error -y -f f32le -ar ${RATE} -ac 1 -i -`;
const output = `-ar ${RATE} -c:a aac -b:a 44k -movflags +faststart -map_metadata -1 -fflags +bitexact`;
execFileSync('ffmpeg', [...input.split(' '), '-af', finish, ...output.split(' '), result], { input: sound });
console.log(`${LENGTH} s, ${Math.round(statSync(result).size / 1024)} KB`);
