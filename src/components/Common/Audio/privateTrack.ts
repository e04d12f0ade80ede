import type { Track } from '@/platform/audio';

/** A recording that is nobody else's business. The lock screen shows title and artist, so they give nothing away. */
export const privateTrack = (url: string): Track => ({ id: 'trackId', url, title: 'Pelorin', artist: 'Pelorin User' });
