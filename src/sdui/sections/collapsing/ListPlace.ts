import { createRef } from 'react';
import {
  Animated,
  type FlatListInstance,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import type { SharedScroll } from './sharedScroll';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export type Shown = {
  /** Whether this list is the visible one. */
  isActive: boolean;
  /** Height of the header on top of the list. */
  headerHeight: number;
  /** Section to scroll to. */
  targetSectionId?: string | null;
  /** Called for each section that was visible for one second. */
  onSectionViewed: (sectionId: string) => void;
};

const minimumViewTime = 1000;
/** A section counts as viewed when half of it is visible, or when it fills half of the list. */
const viewedWhen = [
  { itemVisiblePercentThreshold: 50, minimumViewTime },
  { viewAreaCoveragePercentThreshold: 50, minimumViewTime },
];

type Viewed = { changed: { isViewable: boolean; key: string }[] };

/**
 * Scroll position of a list. Apart from the user, only a target section changes it, and the header when the list
 * becomes visible.
 */
export class ListPlace {
  readonly list = createRef<FlatListInstance>();
  private readonly tops = new Map<string, number>();
  private shown: Shown = { isActive: false, headerHeight: 0, onSectionViewed: () => {} };
  private offset = 0;
  private viewport = 0;
  private content = 0;
  private isAligned = false;
  private isTouched = false;
  private readonly scroll?: SharedScroll;

  constructor(scroll?: SharedScroll) {
    this.scroll = scroll;
  }

  show(next: Shown) {
    const { isActive, targetSectionId } = this.shown;
    if (next.isActive !== isActive) this.isAligned = false;
    if (next.isActive !== isActive || next.targetSectionId !== targetSectionId) this.isTouched = false;
    this.shown = next;
    this.settle();
  }

  /** Created once, because a list doesn't accept changes to it. */
  readonly viewability = viewedWhen.map((viewabilityConfig) => ({
    viewabilityConfig,
    onViewableItemsChanged: ({ changed }: Viewed) => {
      for (const { isViewable, key } of changed) if (isViewable) this.shown.onSectionViewed(key);
    },
  }));

  /** Scroll event handler. On phones the header follows natively, without JavaScript. */
  scrollHandler(isActive: boolean) {
    if (!this.scroll || !isActive || !hasNativeDriver) return this.onScroll;
    return Animated.event([{ nativeEvent: { contentOffset: { y: this.scroll.value } } }], {
      useNativeDriver: true,
      listener: this.onScroll,
    });
  }

  readonly onTouch = () => {
    this.isTouched = true;
    return false;
  };

  readonly onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    this.viewport = layout.height;
    this.settle();
  };

  readonly onContentSizeChange = (_: number, height: number) => {
    this.content = height;
    this.settle();
  };

  placeSection(sectionId: string, top: number) {
    this.tops.set(sectionId, top);
    this.settle();
  }

  private readonly onScroll = ({ nativeEvent }: ScrollEvent) => {
    const { y } = nativeEvent.contentOffset;
    // Unexpected scrolling must come from the user.
    if (Math.abs(y - this.offset) > 1) this.isTouched = true;
    this.offset = y;
    if (!this.shown.isActive) return;
    if (hasNativeDriver) this.scroll?.note(y);
    else this.scroll?.set(y);
  };

  private settle() {
    const { isActive, headerHeight, targetSectionId } = this.shown;
    if (!isActive || !this.viewport || !this.content) return;
    if (!this.isAligned) {
      this.isAligned = true;
      this.moveTo(Math.max(this.offset, this.scroll?.collapsed() ?? 0));
    }
    const top = targetSectionId && !this.isTouched ? this.tops.get(targetSectionId) : undefined;
    if (top !== undefined) this.moveTo(top - headerHeight);
  }

  private moveTo(wanted: number) {
    const offset = Math.max(Math.min(wanted, this.content - this.viewport), 0);
    if (offset !== this.offset) this.list.current?.scrollToOffset({ offset, animated: false });
    this.offset = offset;
    this.scroll?.set(offset);
  }
}
