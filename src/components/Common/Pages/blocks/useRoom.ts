import { useState } from 'react';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { showAlert } from '@/state/alerts';
import { lettersOf } from '../../Text/letters';
import { endOf, fitting, type Room } from './room';

/**
 * What stands in a field of limited room, and what of it is kept. Nobody's words are cut while they write: the field
 * holds them all, and says how far they will be kept.
 */
export const useRoom = (kept: string, keep: (text: string) => void, room: Room) => {
  const [held, hold] = useState<{ written: string; kept: string; room: Room }>();
  // Two phones' texts may have become one that is longer than the room. It stays whole, and only can't grow further.
  const letters = kept.length > room.letters ? Math.max(room.letters, lettersOf(kept).length) : room.letters;
  const now = held?.kept === kept ? held : { written: kept, kept, room: { ...room, letters } };

  const warning = (text: string) => arrangeString(Translation('component_key_KEPT_UP_TO'), endOf(text));

  const write = (written: string): void => {
    const fits = fitting(written, now.room);
    if (fits !== written && now.kept === now.written) {
      showAlert({ title: Translation('component_key_TOO_LONG'), message: warning(fits) });
    }
    hold({ written, kept: fits, room: now.room });
    keep(fits);
  };

  return { written: now.written, write, warning: now.written === kept ? undefined : warning(kept) };
};
