export { telemetry } from './client';
export type { ModuleKey } from './CompletionCounter';
export * from './names';
export { TelemetryController, telemetryContext } from './TelemetryController';
