/*
 * Puts a film together from its frames: picture, caption, progress dashes and buttons. `useFilm`
 * owns the position and the pause, and tells how long the picture in sight stays; the parts below
 * only draw that state, and the buttons change it through the functions it returns. There must be
 * at least one frame, since the one at `at` is read without a check.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/assets/images/icons/Icon';
import { Translation } from '@/locales';
import { replaceVariableWithWords } from '@/locales/placeholders';
import { groupName } from '@/platform/groupName';
import { Colors, inkOn, radius, space, surface } from '@/theme';
import { Tap } from '../Tap';
import { FilmCaption } from './FilmCaption';
import { FilmProgress } from './FilmProgress';
import { FilmScreen } from './FilmScreen';
import { useFilm } from './useFilm';

export interface Frame {
  picture: ReactNode;
  caption: string;
}

export interface PlayerProps {
  title: string;
  color: string;
  onStart: () => void;
}

const controls = {
  'skip-back': 'components_Common_CustomVideo_5',
  'skip-forward': 'components_Common_CustomVideo_6',
  replay: 'components_Common_CustomVideo_7',
  play: 'components_Common_Audio_1',
  pause: 'components_Common_Audio_2',
} as const satisfies Partial<Record<IconName, string>>;

/** Pictures with a caption each, which move on at reading pace. */
export const FilmPlayer = ({ frames, title, color, onStart }: PlayerProps & { frames: readonly Frame[] }) => {
  // A new array on each render, which does not restart the timer in `useFilm`: that depends on the
  // position and on a number of milliseconds, not on the array.
  const captions = frames.map(({ caption }) => caption);
  const film = useFilm(captions);
  const { at, isLast, inSight } = film;
  // Runs again whenever the film comes back into sight or `onStart` changes, so the caller must
  // bear repeated calls; `CustomVideo` lets only the first for a video through.
  useEffect(() => {
    if (inSight) onStart();
  }, [inSight, onStart]);

  const ink = inkOn(Colors.WHITE_SMOKE, color);
  // Two hex digits are appended to a disabled icon's colour as its opacity, about 31%, so `ink`
  // has to be in the form #RRGGBB.
  const control = (icon: keyof typeof controls, onPress: () => void, disabled = false) => (
    <Tap aria-label={Translation(controls[icon])} disabled={disabled} onPress={onPress} style={surface.centred}>
      <Icon name={icon} color={disabled ? `${ink}50` : ink} />
    </Tap>
  );
  // Positions count from 0, people from 1: `at` 2 of 8 frames gives "3" and "8".
  const position = [String(at + 1), String(frames.length)];

  // The key on `FilmScreen` mounts it anew for each picture, which starts the fade again.
  // `FilmCaption` has none, as it would lose its measured heights.
  return (
    <View role="group" aria-label={groupName(title)} style={styles.player}>
      <FilmScreen key={at}>{frames[at]!.picture}</FilmScreen>
      <FilmCaption captions={captions} at={at} />
      <View style={[surface.row, styles.controls]}>
        {isLast ? control('replay', film.again) : control(film.paused ? 'play' : 'pause', film.toggle)}
        <FilmProgress
          label={replaceVariableWithWords(Translation('components_Common_CustomVideo_8'), '<some number>', position)}
          count={frames.length}
          at={at}
          runsFor={film.runsFor}
          color={ink}
        />
        {control('skip-back', film.back, at === 0)}
        {control('skip-forward', film.forward, isLast)}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  player: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE_SMOKE,
  },
  controls: { paddingHorizontal: space.xs },
});
