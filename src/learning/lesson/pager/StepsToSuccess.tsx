/*
 * Shows one lesson page at a time and moves between pages with a sliding transition. The page's
 * `_type` picks the component, which gets `next` to move forwards, while the header gets
 * `previous` to step back. Saving is left to the callbacks: moving on passes the chapter id to the
 * container, and the last page asks for completion instead. The completion status comes back as a
 * prop and drives the error line and the last page's pending state.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import type { Write } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CLOSING_PAGES, type PageEntry } from '../pageList';
import { EmptyPage } from '../pages/EmptyPage';
import { LearningPageTypes } from './LearningPageTypes';
import { LessonHeader } from './LessonHeader';
import { ProgressBar } from './ProgressBar';
import { type SlideDirection, SlidingPage } from './SlidingPage';

const { baseStyle, colors } = appTheme;

type Props = {
  pages: PageEntry[];
  startIndex: number;
  saveChapter: (chapterId: number) => void;
  complete: (lastChapterId: number) => void;
  completion: Write['status'];
  /** Absent while the member has to stay. */
  leave?: () => void;
};

/**
 * Index and direction change together, so the incoming page is mounted with the right starting
 * side.
 */
type Place = { pageIndex: number; direction: SlideDirection };

export const StepsToSuccess = ({ pages, startIndex, saveChapter, complete, completion, leave }: Props) => {
  // `startIndex` counts on mount only. Progress that changes later doesn't move the member to
  // another page.
  const [{ pageIndex, direction }, setPlace] = useState<Place>({ pageIndex: startIndex, direction: 'right' });
  // Held here instead of in the page, so that the header's back button can step through a page's
  // parts too.
  const [subPagePosition, setSubPagePosition] = useState(0);
  const scrollView = useRef<ScrollView>(null);
  const paddingBottom = useTabBarCover();
  const scrollToTop = () => scrollView.current?.scrollTo({ y: 0, animated: false });

  const { data, savesChapter } = pages[pageIndex] ?? {};
  const isLast = pageIndex === pages.length - 1;
  // The closing pages don't count towards the bar: with 12 entries it runs from 1 to 10 and is
  // gone on the last two.
  const chapterPages = pages.length - CLOSING_PAGES;
  // An unknown type gives undefined, and `EmptyPage` then offers a way on, so new kinds of page
  // don't block the lesson.
  const Page = LearningPageTypes.get(data?._type);

  const turn = (step: 1 | -1, direction: SlideDirection) => {
    setPlace({ pageIndex: pageIndex + step, direction });
    scrollToTop();
  };

  const next = () => {
    // Compared with undefined, so that a chapter id of 0 would be saved as well. The page turns
    // without waiting for the save.
    if (savesChapter !== undefined) (isLast ? complete : saveChapter)(savesChapter);
    const following = pages[pageIndex + 1]?.data;
    // Stays put when the next entry has no data. On the last page there is nothing to turn to, and
    // the container leaves once the completion succeeds.
    if (following) turn(1, following.isVertical ? 'up' : 'right');
  };

  // Steps back within the page first, then to the page before, and leaves only when there is none.
  // The slide depends on the current page's `isVertical`, where `next` uses the following page's,
  // so a page that came in with "up" is left with "down".
  const previous = () => {
    if (subPagePosition > 0) {
      setSubPagePosition(subPagePosition - 1);
      scrollToTop();
    } else if (pages[pageIndex - 1]?.data) turn(-1, data?.isVertical ? 'down' : 'left');
    else leave?.();
  };

  // The `key` remounts `SlidingPage` for each index, which is what starts the slide again.
  // `isCompleting` is undefined on all pages but the last, where it tells whether the completion
  // is pending.
  return (
    <View style={baseStyle.pageContainer}>
      <LessonHeader breadcrumb={data?.pageBreadCrumbHeader} previous={previous} leave={leave} />
      {pageIndex < chapterPages && <ProgressBar progress={pageIndex + 1} totalRange={chapterPages} />}
      {isLast && completion === 'failed' && (
        <ErrorLine style={styles.failure}>{getMessage('general.forms.generalErrorMessage')}</ErrorLine>
      )}
      <ScrollView
        ref={scrollView}
        testID={testIds.STEPS_TO_SUCCESS_SCROLL_VIEW}
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <SlidingPage key={pageIndex} direction={direction}>
          {Page && data ? (
            <Page
              pageData={data}
              next={next}
              subPagePosition={subPagePosition}
              setSubPagePosition={setSubPagePosition}
              scrollToTop={scrollToTop}
              isCompleting={isLast ? completion === 'pending' : undefined}
            />
          ) : (
            <EmptyPage next={next} pageIndex={pageIndex + 1} />
          )}
        </SlidingPage>
      </ScrollView>
    </View>
  );
};

/**
 * Clips the page while it is still partly outside during its slide.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, overflow: 'hidden' },
  failure: { padding: size(4), backgroundColor: colors.red100 },
});
