/*
 * Draws a remote picture whole, without cropping, inside a square of fixed size.
 */
import { Image } from 'react-native';
import type { RemoteImageProps } from './remoteImage.types';

export const RemoteImage = ({ address, size }: RemoteImageProps) => (
  <Image source={{ uri: address }} resizeMode="contain" style={{ width: size, height: size }} />
);
