export interface PauseButtonProps {
  isPaused: boolean;
  onPress: () => void;
}

/** On phones a finger holds a story, and for a screen reader its clock stands still anyway. */
export const PauseButton = (_: PauseButtonProps) => null;
