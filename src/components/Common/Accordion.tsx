import { useState, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { useLessMotion } from '@/platform/lessMotion';
import { Colors, space, surface, text } from '@/theme';
import { Picture, type Drawing } from './Picture';
import { Shield, Tap } from './Tap';
import { AppText } from './Text';

interface Props {
  icon?: Drawing;
  title: string;
  /** A line on what the card holds, read while it is closed too. */
  summary?: string;
  /** For a page that decides itself which of its cards are open. */
  isOpen?: boolean;
  onToggle?: () => void;
  children: ReactNode;
}

/** A card that its head opens and closes. On its own it starts closed, and leaves its neighbours as they are. */
export const Accordion = ({ icon, title, summary, isOpen: told, onToggle, children }: Props) => {
  const [wasOpened, setOpened] = useState(false);
  const isOpen = told ?? wasOpened;
  const isStill = useLessMotion();
  const toggle = () => {
    if (!isStill) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpened(!isOpen);
    onToggle?.();
  };
  return (
    <View style={[surface.card, styles.card]}>
      <Tap
        aria-label={summary ? `${title}, ${summary}` : title}
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.head}
      >
        {icon && <Picture of={icon} style={styles.icon} />}
        <View style={surface.fill}>
          <AppText style={[text.bold, !!summary && styles.title]}>{title}</AppText>
          {!!summary && <AppText style={text.small}>{summary}</AppText>}
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={22} color={Colors.GREY_24} />
      </Tap>
      {isOpen && <View style={styles.content}>{children}</View>}
      <Shield after={isOpen} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { padding: 0, alignSelf: 'stretch' },
  head: { ...surface.row, gap: space.s + space.xs, padding: space.m },
  icon: { width: 48, height: 48 },
  title: { borderBottomWidth: 1, borderBottomColor: Colors.WHISPER, paddingBottom: space.xs, marginBottom: space.xs },
  content: { padding: space.m, paddingTop: 0, gap: space.s },
});
