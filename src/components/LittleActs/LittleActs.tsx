/*
 * Shows the intro while the stored flag `showMainIntro` is set and the month's activities once it
 * is cleared, so the change between them needs no navigation.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/state';
import { LittleActsIntro } from './LittleActsIntro';
import { LittleActsProgress } from './LittleActsProgress/LittleActsProgress';

export const LittleActs = () =>
  useSelector((tree: RootState) => tree.littleActsState.showMainIntro) ? <LittleActsIntro /> : <LittleActsProgress />;
