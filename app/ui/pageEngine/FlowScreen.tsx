import { StatusBar } from 'expo-status-bar';
import { Activity, type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, LayoutAnimationConfig } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton, ActionButtonVariant, HitArea, IconButton } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import { useKeyboardAvoidingStyle } from '@/app/ui/sheets/useKeyboardAvoidingStyle';
import { Typography, useTheme } from '@/app/ui/theme';
import { useTitleCase } from '@/app/ui/text/titleCase';
import { FLOW_BAR_HEIGHT } from './FlowPage';
import { Progress } from './Progress';
import { type OnboardingEngine } from './useOnboardingEngine';
import { PageFocusContext } from './useTitleFocus';

// Starting at 0 would let the background flash on each page change.
const entering = FadeIn.duration(200).withInitialValues({ opacity: 0.4 });

interface FlowScreenProps<Answers extends object> {
  engine: OnboardingEngine<Answers>;
  /** Replaces the titles of the pages. */
  title?: string;
  /** Replaces the skip button at the end of the bar. */
  end?: ReactNode;
  /** From 0 to 1. Without it, the progress bar is hidden. */
  progress?: number;
  /** Distance of the button from the safe area. */
  buttonMargin?: number;
  /** Rendered in front of the page, but behind the bar and the button. */
  children?: ReactNode;
}

/** Renders the current page of a flow with its top bar and button. */
export function FlowScreen<Answers extends object>({
  engine,
  title,
  end,
  progress,
  buttonMargin = 16,
  children,
}: FlowScreenProps<Answers>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const textTransform = useTitleCase();
  const { top, bottom } = useSafeAreaInsets();
  const { bottomButton, currentPage } = engine;
  const isDarkPage = currentPage?.statusBarStyle === 'light-content';
  const keyboardStyle = useKeyboardAvoidingStyle(bottom);
  // The first page doesn't move the accessibility focus, since opening the screen already does.
  const lastFocusedPageRef = useRef(engine.currentPageId);
  const barTitle = title ?? (currentPage?.titleKey && t(currentPage.titleKey));

  return (
    <Animated.View style={[styles.screen, { backgroundColor: colors.background }, keyboardStyle]}>
      <StatusBar style={isDarkPage ? 'light' : 'dark'} animated />
      <View style={styles.page}>
        <LayoutAnimationConfig skipEntering>
          {engine.renderedPages.map(({ id, page, pageProps }) => (
            <Activity key={id} mode={id === engine.currentPageId ? 'visible' : 'hidden'}>
              <Animated.View entering={entering} style={styles.page}>
                <PageFocusContext value={{ id, lastFocusedPageRef }}>
                  <page.Component
                    {...pageProps}
                    {...page.getComponentProps?.(pageProps.onboardingData, t)}
                  />
                </PageFocusContext>
              </Animated.View>
            </Activity>
          ))}
        </LayoutAnimationConfig>
        {children}
        <View pointerEvents="box-none" style={[styles.bar, { top }]}>
          {/* Rendered in advance, so that it doesn't delay the second page. */}
          {(engine.canGoBack || engine.isNextPagePrerendered) && (
            <Activity mode={engine.canGoBack ? 'visible' : 'hidden'}>
              <Animated.View entering={FadeIn}>
                <IconButton
                  Icon={Icons.px24.ArrowLeftRounded}
                  accessibilityLabel={t('accessibility.backButtonLabel')}
                  fillColor={isDarkPage ? colors.onDark : colors.text}
                  onPress={engine.prevPage}
                />
              </Animated.View>
            </Activity>
          )}
          <View pointerEvents="none" style={styles.middle}>
            {progress !== undefined && <Progress progress={progress} isOnDarkPage={isDarkPage} />}
            {barTitle && (
              <FitText style={[styles.title, { color: colors.textHighlight, textTransform }]}>
                {barTitle}
              </FitText>
            )}
          </View>
          {end && <View style={styles.end}>{end}</View>}
          {!end && currentPage?.canSkip && (
            <Animated.View entering={FadeIn} style={[styles.end, styles.besideProgress]}>
              <Pressable accessibilityRole="button" hitSlop={16} onPress={engine.skipPage}>
                <HitArea hitSlop={16} />
                <FitText
                  style={[
                    styles.skip,
                    { color: isDarkPage ? colors.onDark : colors.textSecondary },
                  ]}
                >
                  {t(currentPage.skipTextKey ?? 'onboarding.skip')}
                </FitText>
              </Pressable>
            </Animated.View>
          )}
        </View>
        {bottomButton.visible && (
          // No exiting animation, since measuring the button would delay the next page in browsers.
          <Animated.View
            entering={FadeIn}
            style={[styles.button, { bottom: bottom + buttonMargin }]}
          >
            <ActionButton
              // Remounts the button, so that screen readers don't announce its new title.
              key={bottomButton.title}
              title={bottomButton.title}
              disabled={bottomButton.disabled}
              variant={isDarkPage ? ActionButtonVariant.white : ActionButtonVariant.dark}
              accessibilityHint={t('accessibility.onboardingContinueButtonHint')}
              onPress={bottomButton.onPress}
            />
          </Animated.View>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  page: { flex: 1 },
  bar: {
    position: 'absolute',
    start: 16,
    end: 16,
    height: FLOW_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
  },
  end: { marginStart: 'auto' },
  besideProgress: { maxWidth: '26%' },
  middle: { position: 'absolute', start: 54, end: 54, alignItems: 'center' },
  title: Typography.Body17Semibold,
  skip: Typography.Footnote13CapsSemibold,
  button: { position: 'absolute', start: 16, end: 16 },
});
