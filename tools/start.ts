import { bundle, run } from './bundles';

/** Builds what has changed and starts the local backend, which serves the app in the browser. */
export async function main(): Promise<void> {
  console.log('Preparing the app ...');
  try {
    await run('node_modules/tsx/dist/cli.mjs', ['tools/texts.ts']);
    const [webFolder] = await Promise.all([
      process.env['WEB_FOLDER'] ?? bundle('web'),
      run('node_modules/tsx/dist/cli.mjs', ['tools/documents.ts']),
    ]);
    process.env['WEB_FOLDER'] = webFolder;
  } catch (error) {
    const { stdout = '', stderr = '', message } = error as { stdout?: string; stderr?: string; message: string };
    console.error(`The app could not be built.\n${(stdout + stderr).trim() || message}`);
    process.exit(1);
  }
  await import('../server/main');
}
