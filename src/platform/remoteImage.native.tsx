import { Image } from 'expo-image';
import type { RemoteImageProps } from './remoteImage.types';

/** React Native's own image reads no SVG. This one does, and keeps it for when there is no internet. */
export const RemoteImage = ({ address, size }: RemoteImageProps) => (
  <Image source={{ uri: address }} cachePolicy="disk" contentFit="contain" style={{ width: size, height: size }} />
);
