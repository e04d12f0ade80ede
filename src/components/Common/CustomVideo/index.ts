export { CustomVideo } from './CustomVideo';
export { VideoUrls, type VideoName } from './videoUrls';
