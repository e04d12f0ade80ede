import { fork, type ChildProcess } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';

import type { PhonePlatform } from '../tests/phones/NativePhone';
import type { Outcome } from '../tests/phones/Tester';
import type { Task } from '../tests/phones/worker';
import { bundleForNode, makeTexts } from './bundles';

interface Choice {
  /** The beginnings of the scenes' keys. */
  scene?: string[];
  platform?: string;
  /** Says of every scene what was pressed, not only of one that failed. */
  trail?: boolean;
}

const PLATFORMS: PhonePlatform[] = ['android', 'ios'];
/** A check takes a second or two. One that takes this long has met a loop without end. */
const PATIENCE = 120_000;
/** Starting a process costs about as much as so many checks. */
const TASKS_PER_WORKER = 6;

/** Rendering makes much short-lived garbage; with more room for it, less time goes into collecting it. */
const NODE_OPTIONS = ['--import', 'tsx', '--max-semi-space-size=64'];

const ask = (worker: ChildProcess, task: Task): Promise<Outcome> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => worker.kill(), PATIENCE);
    const answer = (outcome: Outcome) => {
      clearTimeout(timer);
      worker.off('message', answer).off('close', died);
      resolve(outcome);
    };
    const died = () => answer({ faults: ['It never came to an end, or took its process down'], trail: [] });
    worker.on('message', answer).on('close', died).send(task);
  });

export async function runOnPhones({ scene, platform: only, trail: showsTrail }: Choice = {}) {
  await makeTexts();
  const { checks } = require('../tests/phones/checks') as typeof import('../tests/phones/checks');
  const unknown = scene?.find((wanted) => ![...checks.keys()].some((name) => name.startsWith(wanted)));
  if (unknown) throw new Error(`No scene's key begins with "${unknown}"`);
  const names = [...checks.keys()].filter((name) => scene?.some((wanted) => name.startsWith(wanted)) ?? true);
  const platforms = PLATFORMS.filter((platform) => !only || platform === only);
  if (!platforms.length) throw new Error(`The platforms are ${PLATFORMS.join(' and ')}`);
  const tasks: Task[] = [];
  for (const platform of platforms) {
    const build = await bundleForNode(platform);
    tasks.push(...names.map((name) => ({ platform, build, name })));
  }

  const result = { passed: 0, failed: 0, output: '' };
  const work = async () => {
    let worker: ChildProcess | undefined;
    for (let task = tasks.shift(); task; task = tasks.shift()) {
      if (!worker?.connected) worker = fork('tests/phones/worker.ts', { execArgv: NODE_OPTIONS });
      const { faults, trail } = await ask(worker, task);
      result[faults.length ? 'failed' : 'passed'] += 1;
      if (!faults.length && !showsTrail) continue;
      const pressed = (showsTrail ? trail : trail.slice(-8)).join(' › ') || 'nothing';
      const lines = [...faults.slice(0, 2), `pressed: ${pressed}`].join('\n').replace(/^/gm, '  ');
      result.output += `${faults.length ? '✗' : '✓'} ${task.name} on ${task.platform}\n${lines}\n`;
    }
    if (worker?.connected) worker.disconnect();
  };
  const workers = Math.min(availableParallelism(), Math.ceil(tasks.length / TASKS_PER_WORKER));
  await Promise.all(Array.from({ length: workers }, work));
  return result;
}

/**
 * Runs the Android and iOS builds in Node, with React Native's own renderer on a faked native side, and presses its
 * way through every scene. It finds what only a phone refuses: a raw text in a view, a field behind the keyboard ...
 *   npm run phones -- --scene scUnit --scene home --platform android --trail
 */
export async function main(): Promise<void> {
  const { values: choice } = parseArgs({
    options: { scene: { type: 'string', multiple: true }, platform: { type: 'string' }, trail: { type: 'boolean' } },
  });
  const { passed, failed, output } = await runOnPhones(choice);
  console.log(`${output}${passed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
}
