/*
 * Shows a round portrait, or a drawing when there is no photo or it could not be loaded.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { expertProfileImage } from '@/assets/images/ProfessionalConnect/expertProfileImage';
import { Picture } from '@/components/Common/Picture';

export const TherapistPhoto = ({ photo, size }: { photo?: string | null; size: number }) => {
  // Holds the address that failed, not a flag, so a different photo gets its own attempt.
  const [broken, setBroken] = useState<string>();
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (!photo || photo === broken) return <Picture of={expertProfileImage} screen="TherapistPhoto" style={round} />;
  return <Image aria-hidden source={{ uri: photo }} onError={() => setBroken(photo)} style={round} />;
};
