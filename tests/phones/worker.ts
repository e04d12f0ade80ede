/** One of the processes among which `tools/phones.ts` shares out the checks. */
import { checks } from './checks';
import type { PhonePlatform } from './NativePhone';
import { Tester } from './Tester';

export interface Task {
  platform: PhonePlatform;
  build: string;
  name: string;
}

/**
 * One tester for each platform, made by its first task and used again. Later tasks must bring the
 * same `build`, as theirs is not looked at.
 */
const testers: Partial<Record<PhonePlatform, Tester>> = {};

process.on('message', async ({ platform, build, name }: Task) => {
  process.send!(await checks.get(name)!((testers[platform] ??= new Tester(platform, build))));
});

// The parent has gone: testers are closed before the process ends.
process.on('disconnect', () => {
  for (const tester of Object.values(testers)) tester.close();
  process.exit();
});
