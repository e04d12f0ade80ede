import { isValidElement, useEffect, useRef, type ReactNode } from 'react';
import { Platform, Text, type TextProps } from 'react-native';
import { announce } from '@/platform/announce';

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsOf(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

/**
 * A text that says so when it changes; an assertive one also when it appears, and at once. React Native's own takes no
 * notice of `aria-live`.
 */
export const LiveText = ({ 'aria-live': live, ...rest }: TextProps) => {
  const isUrgent = live === 'assertive';
  const words = wordsOf(rest.children);
  const known = useRef(isUrgent ? '' : words);
  useEffect(() => {
    if (words !== known.current) announce(words, isUrgent);
    known.current = words;
  }, [words, isUrgent]);
  return <Text {...rest} {...(Platform.OS === 'web' && { 'aria-live': live })} />;
};
