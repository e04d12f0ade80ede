import { useEffect, useRef } from 'react';
import {
  Keyboard,
  Platform,
  type ScrollView,
  type TextInput,
  type TextInputContentSizeChangeEvent,
} from 'react-native';
import { TOUCH } from '@/theme';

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
const show = (field: TextInput, belowCaret: number) => {
  const page = scrollerOf(field);
  if (!page) return;
  const { top, bottom, height } = page.getBoundingClientRect();
  const box = field.getBoundingClientRect();
  const caret = box.bottom - belowCaret;
  const [from, to] = box.height <= height ? [box.top, box.bottom] : [caret - TOUCH, caret + TOUCH];
  const hidden = Math.max(to - bottom, 0) || Math.min(from - top, 0);
  if (hidden) page.scrollTo({ y: page.scrollTop + hidden });
};

/** An iPhone leaves a field of several lines where it is, hidden or not. Android and browsers scroll by themselves. */
const SCROLLS_ITSELF = Platform.OS !== 'ios';

/** Props that keep a field above the keyboard while somebody writes in it. */
export const useInSight = (isFocused: boolean) => {
  const field = useRef<TextInput>(null);
  const textHeight = useRef(0);
  /** How much of the text follows the place that was tapped. What is written there pushes it down. */
  const belowCaret = useRef(0);

  useEffect(() => {
    if (SCROLLS_ITSELF || !isFocused) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const showSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => field.current && show(field.current, belowCaret.current), PAGE_FOLLOWS);
    };
    if (Keyboard.isVisible()) showSoon();
    const opened = Keyboard.addListener('keyboardDidShow', showSoon);
    return () => {
      clearTimeout(timer);
      opened.remove();
    };
  }, [isFocused]);

  if (SCROLLS_ITSELF) return undefined;
  return {
    ref: field,
    onContentSizeChange: ({ nativeEvent }: TextInputContentSizeChangeEvent) => {
      textHeight.current = nativeEvent.contentSize.height;
    },
    onPress: ({ nativeEvent }: { nativeEvent: { locationY: number } }) => {
      const textEnd = Math.min(textHeight.current, field.current?.offsetHeight ?? 0);
      belowCaret.current = Math.max(textEnd - nativeEvent.locationY, 0);
    },
    // It grows with its text.
    onLayout: () => {
      if (isFocused && field.current) show(field.current, belowCaret.current);
    },
  };
};
