export * from './names';
export { trackScore } from './scores';
export { TelemetryController, telemetryContext } from './TelemetryController';
