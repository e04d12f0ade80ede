/*
 * Shows the barrier groups as cards, with a button to Professional Connect below them. The
 * finished groups are worked out from the slice on each render and drive both the ticks and the
 * button. Choosing a card writes the choice to the store, and the entry scene then swaps this menu
 * for the group's list.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Icon } from '@/assets/images/icons/Icon';
import { barrierGroups } from '@/catalogue/barriers';
import { Title } from '@/components/Common/Pages';
import { ScrollPage } from '@/components/Common/Screen';
import { Shield, TextButton } from '@/components/Common/Tap';
import { AppText, Callable } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { setOptionSelectedState, setSectionTitle, setSelectedBarrierList, setShowMenu, type RootState } from '@/state';
import { space, surface, text } from '@/theme';
import { finishedGroups } from '../whatsNext';
import { GroupCard } from './GroupCard';
import { SKY, type Group } from './looks';

/** So many finished groups open the way to Professional Connect. */
const GROUPS_TO_CONNECT = 4;

const NOTE = '#B8433A';

/** The six groups, of which the person picks the one that sounds like them. */
export const Menu = () => {
  useScreenFrame({ source: 'src/components/BreakingBarriers/Menu/Menu' });
  const dispatch = useDispatch();
  const slice = useSelector((state: RootState) => state.breakingBarrierState);
  const finished = finishedGroups(slice);
  // With 3 finished groups the button is disabled and the note explains it; with 4 the button
  // works and the note is gone.
  const canConnect = finished.length >= GROUPS_TO_CONNECT;

  // Reduced to a boolean so that the effect runs when leftovers appear or vanish, not at every new
  // array.
  const hasLeftovers = slice.selectedBarriers.length > 0;
  // Coming back to the menu drops what remained of an earlier choice, so a new group does not
  // start with old barriers.
  useEffect(() => {
    if (hasLeftovers) setOptionSelectedState([])(dispatch);
  }, [hasLeftovers, dispatch]);

  // The menu is switched off before the list is filled, so the store does not hold an open menu
  // together with a fresh list, which the effect above would clear. For a group of A, B and C with
  // B completed, the option list becomes A and C, while the list to display keeps all three.
  const start = ({ title, barriers }: Group) => {
    const chosen = barriers.map(({ type }) => type);
    setShowMenu(false)(dispatch);
    setOptionSelectedState(chosen.filter((one) => !slice.completedBarriers.includes(one)))(dispatch);
    setSelectedBarrierList(chosen)(dispatch);
    setSectionTitle([title])(dispatch);
  };

  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <Title>{Translation('components_BreakingBarriers_Menu_Menu_3')}</Title>
      <View style={styles.cards}>
        {barrierGroups.map((group) => (
          <GroupCard
            key={group.title}
            group={group}
            isDone={finished.includes(group.title)}
            onPress={() => start(group)}
          />
        ))}
      </View>
      <TextButton
        text={Translation('components_BreakingBarriers_Menu_Menu_4')}
        color={SKY}
        disabled={!canConnect}
        onPress={() => router.push(Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE)}
        style={surface.centred}
      />
      {!canConnect && (
        <View style={styles.note}>
          <Icon name="warning" size={20} color={NOTE} />
          <AppText style={[text.small, surface.fill, { color: NOTE }]}>
            <Callable>{Translation('components_BreakingBarriers_Menu_Menu_5')}</Callable>
          </AppText>
        </View>
      )}
      <Shield />
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { padding: space.m, gap: space.m },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  note: { flexDirection: 'row', gap: space.s },
});
