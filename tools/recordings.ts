/**
 * Speaks the texts of content/recordings and writes them to the app's audio folder, or for a letter to the backend's:
 *
 *   apt-get install festival festvox-us-slt-hts sox ffmpeg
 *   npx tsx tools/recordings.ts [name ...]
 *
 * In a text, each line is read sentence by sentence, and "(5)" is a pause of about five seconds. All pauses
 * of a text are stretched or shortened together, so that it ends exactly when the player says it does.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const inTheApp = { audio: join(import.meta.dirname, '../src/assets/audio/SelfCriticality'), bitRate: '36k' };
/** Fetched at every hearing, perhaps over a slow line. */
const withALetter = { audio: join(import.meta.dirname, '../content/media/letters'), bitRate: '24k' };

const recordings = {
  mindfulness: { length: 140, ...inTheApp },
  humanity: { length: 46, ...inTheApp },
  kindness: { length: 82, ...inTheApp },
  goodWise: { length: 142, ...inTheApp },
  night: { length: 55, ...withALetter },
  fiveMinutes: { length: 38, ...withALetter },
};
type Recording = keyof typeof recordings;

const texts = join(import.meta.dirname, '../content/recordings');

const sampleRate = 32000;
const beforeTheVoice = 2;
const afterTheVoice = 3;
const betweenSentences = 0.5;
/** Beyond these the text is too long or too short for its recording, and wants rewriting. */
const pauseScale = { least: 0.75, most: 1.6 };
const voiceLoudness = -19;

/** A slow reading, a little deeper than the voice's own: the tape runs slower, as it were. */
const readingRate = 0.9;
const tapeSpeed = 0.95;
const voice = `(voice_cmu_us_slt_arctic_hts)
(set! hts_engine_params (cons '("-r" ${readingRate}) hts_engine_params))`;
const warmRoom = 'highpass 70 bass +2 180 equalizer 3000 1q +3 treble -3 9000 reverb 18 70 40 100 0 -9';

/** Low, open notes that swell and sink each in its own time, so that no beat and no tune can be heard. */
const bed = [
  { pitch: 110, level: 0.3, swell: 19 },
  { pitch: 164.81, level: 0.22, swell: 23 },
  { pitch: 220, level: 0.2, swell: 29 },
  { pitch: 246.94, level: 0.1, swell: 31 },
  { pitch: 329.63, level: 0.1, swell: 37 },
  { pitch: 440, level: 0.04, swell: 41 },
];
const bedVolume = 0.04;

const run = (command: string, ...args: string[]) =>
  execFileSync(command, args, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'pipe'] });
const sox = (args: string) => run('sox', ...args.split(' '));
const secondsOf = (file: string) => Number(run('soxi', '-D', file));

type Piece = { sentence: string } | { pause: number };

function readPieces(name: Recording): Piece[] {
  const lines = readFileSync(join(texts, `${name}.txt`), 'utf8')
    .split('\n')
    .filter(Boolean);
  return lines.flatMap((line): Piece[] => {
    const pause = /^\((\d+)\)$/.exec(line);
    if (pause) return [{ pause: Number(pause[1]) }];
    return line.split(/(?<=[.?!]) /).map((sentence) => ({ sentence }));
  });
}

/** Sentences one by one, since the voice itself would hurry from one to the next. */
function speak(sentences: { text: string; file: string }[], script: string): void {
  const lines = sentences.map(
    ({ text, file }) => `(utt.save.wave (utt.synth (Utterance Text ${JSON.stringify(text)})) "${file}.raw" 'riff)`,
  );
  writeFileSync(script, [voice, ...lines].join('\n'));
  run('festival', '--batch', script);
  for (const { file } of sentences) {
    sox(`-t wav ${file}.raw -r ${sampleRate} ${file} speed ${tapeSpeed} pad 0 ${betweenSentences}`);
  }
}

/** How much louder or quieter the voice must become; silences between the sentences do not count. */
function gainFor(file: string): number {
  const measure = `ffmpeg -hide_banner -i '${file}' -af loudnorm=print_format=json -f null - 2>&1`;
  const log = run('sh', '-c', measure);
  return voiceLoudness - Number(/"input_i" : "(.+?)"/.exec(log)?.[1]);
}

function record(name: Recording, folder: string): void {
  const { length, audio, bitRate } = recordings[name];
  const pieces = readPieces(name);
  const parts = pieces.map((piece, index) => ({ ...piece, file: join(folder, `${name}-${index}.wav`) }));
  const spoken = parts.flatMap((part) => ('sentence' in part ? [{ text: part.sentence, file: part.file }] : []));
  speak(spoken, join(folder, `${name}.scm`));

  const speech = spoken.reduce((sum, { file }) => sum + secondsOf(file), 0);
  const pauses = pieces.reduce((sum, piece) => sum + ('pause' in piece ? piece.pause : 0), 0);
  const scale = (length - beforeTheVoice - afterTheVoice - speech) / pauses;
  if (scale < pauseScale.least || scale > pauseScale.most) {
    const found = `${speech.toFixed(0)} s of speech leave pauses of ${scale.toFixed(2)} times their length`;
    throw new Error(`${name}: ${found}`);
  }

  for (const part of parts) {
    if ('pause' in part) sox(`-n -r ${sampleRate} -c 1 ${part.file} trim 0 ${part.pause * scale}`);
  }
  const dry = join(folder, `${name}-dry.wav`);
  const wet = join(folder, `${name}-wet.wav`);
  sox(`${parts.map(({ file }) => file).join(' ')} ${dry} pad ${beforeTheVoice} ${afterTheVoice}`);
  sox(`${dry} -c 1 ${wet} gain -6 ${warmRoom}`);

  const notes = bed
    .map(({ pitch, level, swell }) => `${level}*sin(2*PI*${pitch}*t)*(0.6+0.4*sin(2*PI*t/${swell}))`)
    .join('+');
  const fades = `afade=t=in:d=3,afade=t=out:st=${length - 4}:d=4`;
  const mix = [
    `[0]volume=${gainFor(wet)}dB,alimiter=limit=0.6:level=0[voice]`,
    `[1]volume=${bedVolume},${fades}[bed]`,
    `[voice][bed]amix=inputs=2:normalize=0:duration=longest,atrim=end=${length}`,
  ].join(';');
  mkdirSync(audio, { recursive: true });
  const result = join(audio, `${name}.m4a`);
  run(
    'ffmpeg',
    '-loglevel',
    'error',
    '-y',
    '-i',
    wet,
    '-f',
    'lavfi',
    '-i',
    `aevalsrc=exprs='${notes}':s=${sampleRate}:d=${length}`,
    '-filter_complex',
    mix,
    '-ac',
    '1',
    '-c:a',
    'aac',
    '-b:a',
    bitRate,
    '-movflags',
    '+faststart',
    '-map_metadata',
    '-1',
    '-fflags',
    '+bitexact',
    result,
  );
  const size = Math.round(statSync(result).size / 1024);
  console.log(`${name}: ${length} s, ${size} KB, pauses times ${scale.toFixed(2)}`);
}

const isRecording = (name: string): name is Recording => name in recordings;
const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !isRecording(name));
if (unknown.length) throw new Error(`No such recording: ${unknown.join(', ')}`);

const folder = mkdtempSync(join(tmpdir(), 'recordings-'));
try {
  const names = asked.length ? asked.filter(isRecording) : (Object.keys(recordings) as Recording[]);
  for (const name of names) record(name, folder);
} finally {
  rmSync(folder, { recursive: true });
}
