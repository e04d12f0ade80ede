export { AlertModal, AlertModalBig, AlertModalSub } from './AlertModal';
export type { AlertButton } from './Dialog';
