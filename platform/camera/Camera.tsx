import { type BarcodeScanningResult, type BarcodeSettings, CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toDetectedCode } from './toDetectedCode';
import { type CameraProps } from './types';

const BARCODE_SETTINGS: BarcodeSettings = { barcodeTypes: ['ean13', 'ean8', 'upc_a', 'upc_e'] };

/** iOS reports UPC-A codes as EAN-13 without the leading zero. */
const restoreLeadingZero = ({ type, data }: BarcodeScanningResult) =>
  type === 'ean13' && data.length === 12 ? `0${data}` : data;

export function Camera({
  ref,
  position = 'back',
  flash,
  isActive,
  onCodes,
  onStarted,
  onStopped,
  onUnavailable,
  style,
}: CameraProps) {
  const camera = useRef<CameraView>(null);
  const reportStop = useEffectEvent(() => onStopped?.());

  useImperativeHandle(ref, () => ({
    takePhoto: async () => (await camera.current?.takePictureAsync())?.uri,
    focus: async () => {},
  }));

  useEffect(() => {
    if (isActive) return () => reportStop();
  }, [isActive]);

  // Unmounted while inactive, since Android can't pause the preview.
  return (
    <View style={style}>
      {isActive && (
        <CameraView
          ref={camera}
          facing={position}
          flash={flash}
          barcodeScannerSettings={BARCODE_SETTINGS}
          onBarcodeScanned={
            onCodes && (code => onCodes([toDetectedCode(code.type, restoreLeadingZero(code))]))
          }
          // expo-camera can't focus at a point, and doesn't report whether there is a flash.
          onCameraReady={() => onStarted?.({ hasFlash: position === 'back', canFocus: false })}
          onMountError={onUnavailable}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
