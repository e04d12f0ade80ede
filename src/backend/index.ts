export { APICaller } from './APICaller';
export { cacheAuthToken } from './authToken';
export * from './calls';
export { backUpNow, startBackupTimer, stopBackupTimer } from './backupTimer';
export { ASYNC_KEYS, retrieveData } from './phoneStorage';
export { settlePushAddress, tellPushAddress } from './pushAddress';
export { thingsToDoUponSuccessfulLogin } from './signIn';
export { logout } from './signOut';
export { visitCounterUtility } from './visitCounter';
