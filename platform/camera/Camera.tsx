import { type BarcodeScanningResult, type BarcodeSettings, CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toDetectedCode } from './toDetectedCode';
import { type CameraProps } from './types';

const SCANNER: BarcodeSettings = { barcodeTypes: ['ean13', 'ean8', 'upc_a', 'upc_e'] };

/** iOS reads a UPC-A as an EAN-13 that has lost its leading zero. */
const restoreZero = ({ type, data }: BarcodeScanningResult) =>
  type === 'ean13' && data.length === 12 ? `0${data}` : data;

/** The live picture of one of the phone's cameras. */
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
  const view = useRef<CameraView>(null);
  const reportStop = useEffectEvent(() => onStopped?.());

  useImperativeHandle(ref, () => ({
    takePhoto: async () => (await view.current?.takePictureAsync())?.uri,
    focus: async () => {},
  }));

  useEffect(() => {
    if (isActive) return () => reportStop();
  }, [isActive]);

  // Android can't pause the view: it has to go.
  return (
    <View style={style}>
      {isActive && (
        <CameraView
          ref={view}
          facing={position}
          flash={flash}
          barcodeScannerSettings={SCANNER}
          onBarcodeScanned={
            onCodes && (code => onCodes([toDetectedCode(code.type, restoreZero(code))]))
          }
          // The view can't focus at a point, and doesn't tell whether there is a flash.
          onCameraReady={() => onStarted?.({ hasFlash: position === 'back', canFocus: false })}
          onMountError={onUnavailable}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
