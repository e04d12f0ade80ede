import { useState } from 'react';
import { KeyboardAvoidingView, type LayoutChangeEvent, type ViewProps } from 'react-native';

/** A page that gives way to the keyboard, wherever in the window it begins. */
export const KeyboardRoom = (page: ViewProps) => {
  const [above, setAbove] = useState(0);
  // By itself the view below takes its place in its parent for its place in the window. Browsers name no target, and
  // make room for a keyboard by themselves.
  const place = ({ target }: Partial<LayoutChangeEvent>) =>
    target?.measure((_x, y, _width, _height, _pageX, pageY) => setAbove(pageY - y));
  return <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={above} onLayout={place} {...page} />;
};
