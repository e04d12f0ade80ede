export { APICaller } from './APICaller';
export { cacheAuthToken } from './authToken';
export * from './calls';
export { type BackendCall, defineCall, type Failure, type Outcome, version2APIHeaders } from './defineCall';
export { startStateMirror, stopStateMirror } from './mirror';
export { ASYNC_KEYS, removeItemValue, retrieveData, storeData } from './phoneStorage';
export { thingsToDoUponSuccessfulLogin } from './signIn';
export { logout, thingsToDoUponLogout } from './signOut';
export { visitCounterUtility } from './visitCounter';
