/*
 * Lists the barriers of the group that was picked in the menu, drawn as branches on a stem. The
 * group is found again by the title in the slice, and the stored types are looked up in the
 * catalogue to get their names and targets. A press stores the barrier's place and opens it; Back
 * only raises the menu flag, as both views live in one scene.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { barrierGroups, barriers, type Barrier } from '@/catalogue/barriers';
import { Gradient } from '@/components/Common/Gradient';
import { Beside, Pages, Title } from '@/components/Common/Pages';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { setCurrentBarrierIndex, setShowMenu, type RootState } from '@/state';
import { Colors, Themes, inkOn, radius, space, surface, text } from '@/theme';
import { BAND, DoneMark, groupPictures, labelOf, SKY, type Group } from './looks';
import { useOpenBarrier } from './useOpenBarrier';

/** The barriers of the chosen group. Any of them opens, also one that is done. */
export const MenuSelected = () => {
  useScreenFrame({ source: 'src/components/BreakingBarriers/Menu/MenuSelected' });
  const dispatch = useDispatch();
  // Opening pushes, so this list stays on the stack beneath the barrier.
  const open = useOpenBarrier('push');
  const slice = useSelector((state: RootState) => state.breakingBarrierState);
  // Stays undefined when no title is stored or none matches; the heading is then left out and the
  // rows still show.
  const group = barrierGroups.find(({ title }) => title === slice.sectionTitle[0]);
  // An older tree may list something that is no barrier.
  const listed = slice.showSelectedBarriersList.flatMap((type) => barriers.find((one) => one.type === type) ?? []);

  const content = (
    <>
      <View>
        <Title>{Translation('components_BreakingBarriers_Menu_MenuSelected_data_1')}</Title>
        <AppText style={styles.hint}>{Translation('components_BreakingBarriers_Menu_MenuSelected_data_2')}</AppText>
      </View>
      <View>
        {group && <GroupHeading group={group} />}
        <View role="menu">
          {listed.map((barrier, at) => (
            <Row
              key={barrier.type}
              barrier={barrier}
              isDone={slice.completedBarriers.includes(barrier.type)}
              isLast={at === listed.length - 1}
              onPress={() => {
                // The place is stored before the navigation starts, so it is already set when the
                // barrier's screen comes up.
                setCurrentBarrierIndex(at)(dispatch);
                open(barrier);
              }}
            />
          ))}
        </View>
      </View>
    </>
  );
  // No router call is needed: with showMenu true, BreakingBarriers renders the menu in place of
  // this list.
  const previous = () => {
    setShowMenu(true)(dispatch);
  };
  return (
    <Pages
      start="list"
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
      steps={{ list: { content, previous, fromTop: true } }}
    />
  );
};

/**
 * The empty gradient below the picture and name is pure decoration and gets its height from the
 * style alone.
 */
const GroupHeading = ({ group }: { group: Group }) => (
  <View style={styles.card}>
    <View style={styles.cardInside}>
      <Beside of={groupPictures[group.title]}>
        <AppText style={text.subheading}>{Translation(group.name)}</AppText>
      </Beside>
    </View>
    <Gradient colors={BAND} style={styles.band} />
  </View>
);

interface RowProps {
  barrier: Barrier;
  isDone: boolean;
  isLast: boolean;
  onPress: () => void;
}

/**
 * A done row is a filled pill with a tick and an open one only an outline. As a screen reader gets
 * neither, labelOf puts the state into words. The menuitem role belongs with the menu role on the
 * surrounding list.
 */
const Row = ({ barrier, isDone, isLast, onPress }: RowProps) => {
  const name = Translation(barrier.name);
  return (
    <View style={styles.row}>
      <View style={[styles.stem, isLast && styles.lastStem]} />
      <View style={styles.twig} />
      <Tap role="menuitem" aria-label={labelOf(name, isDone)} onPress={onPress} style={styles.tap}>
        {isDone ? (
          <Gradient colors={BAND} style={styles.pill}>
            <AppText style={[surface.fill, { color: Colors.WHITE }]}>{name}</AppText>
            <DoneMark />
          </Gradient>
        ) : (
          <View style={[styles.pill, styles.open]}>
            <AppText style={surface.fill}>{name}</AppText>
          </View>
        )}
      </Tap>
    </View>
  );
};

/**
 * The stem is positioned absolutely over the full height of its row, so the pieces of neighbouring
 * rows join into one line. For that reason the vertical gap is a margin on the tap area, inside
 * the row, and not between rows. The last row cuts its stem to 50%, so the line ends at the twig.
 */
const styles = StyleSheet.create({
  hint: { textAlign: 'center', color: inkOn(Colors.WHITE, '#4EC1F2') },
  card: { borderRadius: radius.m, backgroundColor: Themes.BREAKING_BARRIERS.PALE_COLOR, overflow: 'hidden' },
  cardInside: { paddingHorizontal: space.m, paddingVertical: space.s },
  band: { height: space.s },
  row: { ...surface.row, marginLeft: space.m },
  stem: { position: 'absolute', top: 0, height: '100%', width: 2, backgroundColor: SKY },
  lastStem: { height: '50%' },
  twig: { width: space.m, height: 2, backgroundColor: SKY },
  tap: { flex: 1, marginVertical: space.s - 2 },
  pill: {
    ...surface.row,
    gap: space.s,
    minHeight: 48,
    borderRadius: radius.l,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  open: { borderWidth: 1.5, borderColor: Themes.BREAKING_BARRIERS.MAIN_COLOR },
});
