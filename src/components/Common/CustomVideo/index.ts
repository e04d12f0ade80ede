export { CustomVideo } from './CustomVideo';
