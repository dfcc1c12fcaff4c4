import { type ReactNode } from 'react';

type StatusBarColor = 'light' | 'dark';

export interface StorySlide {
  /** A URI or a bundled image. */
  image?: string | number;
  title?: string;
  descriptions?: readonly string[];
  button?: {
    text?: string;
    onPress: () => void;
    leftIcon?: () => ReactNode;
    rightIcon?: () => ReactNode;
    backgroundColor?: string;
    textColor?: string;
  };
  statusBarColor?: StatusBarColor;
  backgroundColor?: string;
  textColor?: string;
}

export interface StoriesGroup {
  /** Must not be empty. */
  stories: readonly StorySlide[];
  /** Defaults for all stories of the group. */
  statusBarColor?: StatusBarColor;
  backgroundColor?: string;
  textColor?: string;
  /** Background of the close button. */
  buttonBackgroundColor?: string;
}

const DefaultStoryColors = {
  statusBar: 'light',
  text: '#FFFFFF',
  background: '#000000',
  buttonBackground: '#5A5AD4',
} as const;

export const getStoryColors = (group: StoriesGroup, story: StorySlide) => ({
  statusBar: story.statusBarColor ?? group.statusBarColor ?? DefaultStoryColors.statusBar,
  text: story.textColor ?? group.textColor ?? DefaultStoryColors.text,
  background: story.backgroundColor ?? group.backgroundColor ?? DefaultStoryColors.background,
  buttonBackground: story.button?.backgroundColor ?? DefaultStoryColors.buttonBackground,
});
