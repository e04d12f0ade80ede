export { CustomVideo } from './CustomVideo';
export { VideoUrls } from './videoUrls';
