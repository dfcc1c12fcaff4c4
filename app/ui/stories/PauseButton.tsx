export interface PauseButtonProps {
  isPaused: boolean;
  onPress: () => void;
}

/** Phones pause a story while it is touched, and while a screen reader is active. */
export const PauseButton = (_: PauseButtonProps) => null;
