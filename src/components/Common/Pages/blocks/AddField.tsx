/*
 * Joins a text field to a button that hands over what was typed, then clears the field. The typed
 * text lives in the page's values under `name`, while the list of items belongs to the caller, who
 * extends it in `onAdd`. The button and the submit key both end in `add`, which lets one item
 * through per drawing.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Translation } from '@/locales';
import { announce } from '@/platform/announce';
import { Colors, inkOn, radius } from '@/theme';
import { Tap, TextButton } from '../../Tap';
import { bound, type Bound, type Values } from '../page';
import { useFollowGrowth } from '../StepScroll';
import { Field, type FieldLook } from './Field';

interface Props<V extends Values> extends Bound<V, string>, FieldLook {
  onAdd: (item: string) => void;
}

/** Takes one item after the other, by its button or the submit key, and is empty again after each. */
export const AddField = <V extends Values>({ onAdd, rows = 1, ...field }: Props<V>) => {
  const [typed = '', write] = bound<V, string>(field);
  const follow = useFollowGrowth();

  // On a slow phone a second Enter can arrive before the field is drawn empty.
  const isTaken = useRef(false);
  // Without a dependency list this runs after every render, so the lock opens once the emptied
  // field is drawn.
  useLayoutEffect(() => {
    isTaken.current = false;
  });

  const add = (item: string) => {
    // Empty text is turned away here too, because the submit key works even while the button is
    // disabled.
    if (!item || isTaken.current) return;
    isTaken.current = true;
    // Has to come before `onAdd`: the scroll view must know that it should follow before the new
    // row makes it grow.
    follow();
    write('');
    onAdd(item);
    announce(item, false);
  };

  const words = Translation('component_key_ADD');
  const { color } = field.page;
  // In a field of several rows Enter makes a line break, so only the button adds.
  if (rows > 1) {
    return (
      <>
        <Field {...field} rows={rows} />
        <TextButton text={words} color={color} disabled={!typed} onPress={() => add(typed)} style={styles.wide} />
      </>
    );
  }
  const plus = (
    <Tap
      aria-label={words}
      disabled={!typed}
      onPress={() => add(typed)}
      style={[styles.plus, { backgroundColor: typed ? color : Colors.WHISPER }]}
    >
      <Icon name="plus" color={typed ? inkOn(color, Colors.WHITE) : Colors.GREY_44} />
    </Tap>
  );
  return <Field {...field} rows={1} onSubmit={add} beside={plus} />;
};

const styles = StyleSheet.create({
  wide: { alignSelf: 'flex-end', minWidth: 120 },
  plus: { alignSelf: 'stretch', alignItems: 'center', borderRadius: radius.m },
});
