export { AlertModal, AlertModalBig, AlertModalSub } from './AlertModal';
