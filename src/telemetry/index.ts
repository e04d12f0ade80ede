export { telemetry } from './client';
export type { ModuleKey } from './CompletionCounter';
export * from './names';
export { trackScore } from './scores';
export { TelemetryController, telemetryContext } from './TelemetryController';
