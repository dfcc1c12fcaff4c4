import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type CameraFeatures, type CameraHandle } from '@/platform/camera/types';

const nextFrame = () => new Promise<number>(resolve => requestAnimationFrame(resolve));

interface CameraControllerOptions {
  hasPermission: boolean;
  paused: boolean;
}

/** State and commands of the camera on the screen. */
export function useCameraController({ hasPermission, paused }: CameraControllerOptions) {
  const isFocused = useIsFocused();
  const camera = useRef<CameraHandle>(null);
  const [isOn, setOn] = useState(true);
  /** False if there is no camera or another app uses it. */
  const [isAvailable, setAvailable] = useState(true);
  /** Defined only while the camera runs. */
  const [features, setFeatures] = useState<CameraFeatures>();
  const isActive = hasPermission && !paused && isFocused && isOn;

  return {
    isAvailable,
    isActive,
    isRunning: isActive && !!features,
    features,
    /** For error reports. */
    state: { isInitialized: !!features, isFocused, paused, cameraActive: isOn, hasPermission },
    turnOn: () => setOn(true),
    /** Resolves in the next frame, when the camera has been unmounted. */
    async turnOff() {
      setOn(false);
      await nextFrame();
    },
    takePhoto: (...settings: Parameters<CameraHandle['takePhoto']>) =>
      camera.current?.takePhoto(...settings),
    focus: (...settings: Parameters<CameraHandle['focus']>) => camera.current?.focus(...settings),
    viewProps: {
      ref: camera,
      isActive,
      onStarted(supportedFeatures: CameraFeatures) {
        setAvailable(true);
        setFeatures(supportedFeatures);
      },
      onStopped: () => setFeatures(undefined),
      onUnavailable: () => setAvailable(false),
    },
  };
}

export type CameraController = ReturnType<typeof useCameraController>;
