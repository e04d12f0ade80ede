/**
 * Makes the sound of a popping bubble and writes it to the app's audio folder:
 *
 *   apt-get install lame
 *   npx tsx tools/pop.ts
 *
 * It is a drop falling into water rather than a burst: one round note that rises as it dies away.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

const audio = join(import.meta.dirname, '../src/assets/audio/ManagingAnger');

const sampleRate = 44100;
const seconds = 0.2;
const loudest = 0.4;

/** Hertz. The speaker of a cheap phone gives little below 400. */
const pitch = { from: 430, to: 880 };
/** Seconds. A note that sets in at once would click. */
const time = { swell: 0.004, rise: 0.045, fade: 0.028 };
const overtone = 0.12;

const samples = Array.from({ length: sampleRate * seconds }, (_, at) => {
  const now = at / sampleRate;
  const turns = pitch.to * now - (pitch.to - pitch.from) * time.rise * (1 - Math.exp(-now / time.rise));
  const angle = 2 * Math.PI * turns;
  const level = (1 - Math.exp(-now / time.swell)) * Math.exp(-now / time.fade) * (1 - now / seconds);
  return level * (Math.sin(angle) + overtone * Math.sin(2 * angle));
});

const peak = Math.max(...samples.map(Math.abs));
const raw = Buffer.alloc(samples.length * 2);
samples.forEach((sample, at) => raw.writeInt16LE(Math.round((sample / peak) * loudest * 0x7fff), at * 2));

mkdirSync(audio, { recursive: true });
const format = ['--quiet', '-r', '-s', String(sampleRate / 1000), '-m', 'm', '-b', '96'];
execFileSync('lame', [...format, '-', join(audio, 'pop.mp3')], { input: raw });
