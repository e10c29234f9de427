/*
 * Lets the user restrict the activity list, through a sheet that shows either the four kinds of
 * filter or the options of one. `kind` decides which: undefined gives `Kinds`, a value gives
 * `Choices`. Neither holds a selection of its own; both read `argumentFilters` through
 * `filterLists` and hand a complete new object to `setArgumentFilters`, so there is nothing to
 * apply on "Done".
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { sheetCorners, useDrawerInsets } from '../../../../design/widgets/drawer/drawerStyle';
import { SelectableOptionList } from '../../../../design/widgets/select/SelectableOptionList';
import type { ActivityArgumentFilters } from '../../shared/activityCenter/filters';
import { ActivityFilterEntrypoint } from './ActivityFilterEntrypoint';
import { getFilterConfig } from './filterConfig';
import { ActivityFilterHeader, FilterHeader, HeaderButton } from './FilterHeader';
import { type DisplayFilters, type FilterKind, filterKinds, filterLists } from './filterLists';

type FilterProps = {
  argumentFilters: ActivityArgumentFilters;
  setArgumentFilters: (next: ActivityArgumentFilters) => void;
  displayFilters: DisplayFilters;
  onDismiss: () => void;
};

/** Index of the row "no restriction". */
const ALL = -1;

type ChoicesProps = FilterProps & { kind: FilterKind; goBack: () => void };

/**
 * Lists the options of one kind. "Done" closes the whole drawer rather than going back, so `kind`
 * is kept and the same options show on reopening.
 */
const Choices = ({ kind, argumentFilters, setArgumentFilters, displayFilters, goBack, onDismiss }: ChoicesProps) => {
  const trackEvent = useTrackEvent();
  const { isSet, rows, choose } = filterLists[kind](argumentFilters, displayFilters);
  // Each row's value is its index in `rows`, which is what `choose` expects. The "no restriction"
  // row uses -1, which no index can equal.
  const options = [
    { title: getFilterConfig(kind).allLabel, value: ALL, isSelected: !isSet },
    ...rows.map((row, value) => ({ ...row, value })),
  ];
  // The "All" row is checked exactly when nothing is set, so its meaning depends on `isSet`. With
  // a restriction, finding it among the indexes means that it was just pressed, and everything is
  // cleared. Without one it was checked already: pressing row 2 gives [-1, 2], and dropping -1
  // leaves [2].
  const select = (indexes: number[]) =>
    setArgumentFilters(choose(isSet && indexes.includes(ALL) ? [] : indexes.filter((place) => place !== ALL)));
  const finish = () => {
    void trackEvent(`activity-center-filter-${kind}-tapped-done`);
    onDismiss();
  };
  // `as const` keeps the variant as a literal type when the object is spread below. Sticky index 0
  // is the list's header, so "Back" and "Done" stay in view while the options scroll.
  const list = {
    options,
    variant: 'low-emphasis',
    overrideFlatListProps: {
      ListHeaderComponent: <ActivityFilterHeader variant={kind} goBack={goBack} onDismiss={finish} />,
      stickyHeaderIndices: [0],
    },
  } as const;
  // Only one date range can hold at a time, so this list reports a single place, wrapped here to
  // fit `select`.
  return kind === 'date' ? (
    <SelectableOptionList {...list} onSelectionChanged={(place) => select([place])} />
  ) : (
    <SelectableOptionList {...list} multi onSelectionChanged={select} />
  );
};

type KindsProps = FilterProps & { numSelectedFilters: number; left?: FilterKind; open: (kind: FilterKind) => void };

const Kinds = (props: KindsProps) => {
  const { argumentFilters, setArgumentFilters, displayFilters, numSelectedFilters, left, open, onDismiss } = props;
  const trackEvent = useTrackEvent();
  const canClear = numSelectedFilters > 0;
  // An empty object removes the restrictions of all kinds at once; the drawer stays open.
  const clear = () => {
    void trackEvent('activity-center-filter-tapped-clear');
    setArgumentFilters({});
  };
  const finish = () => {
    void trackEvent('activity-center-filter-tapped-done');
    onDismiss();
  };
  const clearColor = canClear ? 'text.onButton.danger' : 'text.tertiary';
  return (
    <>
      <FilterHeader
        title="Filter"
        left={<HeaderButton text="Clear" color={clearColor} active={canClear} onPress={clear} />}
        onDone={finish}
      />
      <ScrollView alwaysBounceVertical={false}>
        {filterKinds.map((kind) => (
          <ActivityFilterEntrypoint
            key={kind}
            variant={kind}
            wasOpen={kind === left}
            selectedFilter={filterLists[kind](argumentFilters, displayFilters).summary}
            onPress={() => open(kind)}
          />
        ))}
      </ScrollView>
    </>
  );
};

type FilterDrawerProps = FilterProps & { showFilterDrawer: boolean; numSelectedFilters: number };

/** Filter drawer. Each press updates the list behind it; it reopens where it was left. */
export const ActivityCenterFilterDrawer = ({ showFilterDrawer, numSelectedFilters, ...props }: FilterDrawerProps) => {
  // Undefined while the list of kinds is shown. It is not reset on closing.
  const [kind, setKind] = useState<FilterKind>();
  /** Filter whose options were open last. */
  const [left, setLeft] = useState<FilterKind>();
  // Forgets the row once the drawer is hidden, so that a later opening does not move the focus to
  // it. The check on `left` keeps this state change during render from repeating.
  if (!showFilterDrawer && left) setLeft(undefined);
  // Remembers the kind before leaving it, so that its row can take the screen reader's focus when
  // `Kinds` mounts again.
  const goBack = () => {
    setLeft(kind);
    setKind(undefined);
  };
  const backgroundColor = useColor('surface.Z1');
  const { paddingBottom } = useDrawerInsets();
  return (
    <Drawer.Base show={showFilterDrawer} onDismiss={props.onDismiss} opacity="on" label="Filter">
      <View testID="drawer" style={[styles.sheet, kind && styles.options, { backgroundColor, paddingBottom }]}>
        {kind ? (
          <Choices {...props} kind={kind} goBack={goBack} />
        ) : (
          <Kinds {...props} numSelectedFilters={numSelectedFilters} left={left} open={setKind} />
        )}
      </View>
    </Drawer.Base>
  );
};

const styles = StyleSheet.create({
  // Half the screen, unless a small phone needs more for the filters.
  sheet: { minHeight: '50%', maxHeight: '90%', paddingTop: 20, paddingHorizontal: 16, ...sheetCorners },
  options: { height: '50%' },
});
