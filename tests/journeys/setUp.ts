import type { TestProject } from 'vitest/node';

import { findChromium } from '../../tools/browser';
import { bundle, runTool } from '../../tools/bundles';

declare module 'vitest' {
  interface ProvidedContext {
    chromium: string;
    webFolder: string;
  }
}

/** Runs once, before all journeys: they walk through the app as it is built for the browser. */
export default async function setUp(project: TestProject) {
  project.provide('chromium', findChromium());
  await runTool('documents');
  project.provide('webFolder', process.env['WEB_FOLDER'] ?? (await bundle('web')));
}
