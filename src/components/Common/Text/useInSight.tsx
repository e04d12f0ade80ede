import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  type LayoutChangeEvent,
  type ScrollView,
  type StyleProp,
  type TextInput,
  type TextInputSelectionChangeEvent,
  type TextStyle,
} from 'react-native';
import { TOUCH } from '@/theme';
import { AppText } from './AppText';

/** The page follows the keyboard a little later, and until it has its new height it does not scroll to its end. */
const PAGE_FOLLOWS = 100;

/** A scroll view's element has the methods of the component too. */
const scrollerOf = (field: TextInput) => {
  for (let view = field.parentElement; view; view = view.parentElement) {
    if ('scrollTo' in view) return view as typeof view & Pick<ScrollView, 'scrollTo'>;
  }
  return undefined;
};

/** Scrolls no further than it takes to show the field or, if it is higher than the page, the lines around the caret. */
const show = (field: TextInput, aboveCaret: number) => {
  const page = scrollerOf(field);
  if (!page) return;
  const { top, bottom, height } = page.getBoundingClientRect();
  const box = field.getBoundingClientRect();
  const caret = box.top + aboveCaret;
  const [from, to] = box.height <= height ? [box.top, box.bottom] : [caret - TOUCH, caret + TOUCH];
  const hidden = Math.max(to - bottom, 0) || Math.min(from - top, 0);
  if (hidden) page.scrollTo({ y: page.scrollTop + hidden });
};

/** An iPhone leaves a field of several lines where it is, hidden or not. Android and browsers scroll by themselves. */
const SCROLLS_ITSELF = Platform.OS !== 'ios';

/**
 * Props that keep a field above the keyboard while somebody writes in it. An iPhone tells the caret's place in the text,
 * but not on the screen. So a field of several lines needs the `ruler` at its side: unseen, the text up to the caret in
 * the field's own `look`, which is as high as the caret stands low.
 */
export const useInSight = (isFocused: boolean, typed: string, look: StyleProp<TextStyle>) => {
  const field = useRef<TextInput>(null);
  const aboveCaret = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [caret = typed.length, setCaret] = useState<number>();
  const [width, setWidth] = useState(0);

  const showNow = () => field.current && show(field.current, aboveCaret.current);
  const showSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(showNow, PAGE_FOLLOWS);
  };

  useEffect(() => {
    if (SCROLLS_ITSELF || !isFocused) return undefined;
    if (Keyboard.isVisible()) showSoon();
    const opened = Keyboard.addListener('keyboardDidShow', showSoon);
    return () => {
      clearTimeout(timer.current);
      opened.remove();
    };
  }, [isFocused]);

  if (SCROLLS_ITSELF) return {};
  // A word is not torn where a line ends.
  const [restOfWord = ''] = /^\S*/.exec(typed.slice(caret)) ?? [];
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    aboveCaret.current = nativeEvent.layout.height;
    showSoon();
  };
  return {
    ruler: isFocused && (
      <AppText aria-hidden onLayout={measure} style={[look, styles.ruler, { width }]}>
        {`${typed.slice(0, caret)}${restOfWord}\u200B`}
      </AppText>
    ),
    inSight: {
      ref: field,
      onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => setCaret(nativeEvent.selection.end),
      // It grows with its text.
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        setWidth(nativeEvent.layout.width);
        if (isFocused) showNow();
      },
    },
  };
};

const styles = StyleSheet.create({
  ruler: { position: 'absolute', top: 0, left: 0, opacity: 0, minHeight: 0, paddingBottom: 0, borderBottomWidth: 0 },
});
