export { ToastHost, useToast } from './ToastHost';
