import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton, ActionButtonVariant, IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { GallerySection } from './GallerySection';

const { transparent } = ActionButtonVariant;

export function ButtonsPage() {
  const colors = useTheme();
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);

  return (
    <>
      <GallerySection title="ActionButton, each variant and disabled">
        {Object.values(ActionButtonVariant).map(variant => (
          <View
            key={variant}
            style={[
              styles.pair,
              { backgroundColor: variant === transparent ? colors.darkSoft : colors.border },
            ]}
          >
            <ActionButton title={variant} variant={variant} onPress={press} style={styles.button} />
            <ActionButton
              disabled
              title={variant}
              variant={variant}
              onPress={press}
              style={styles.button}
            />
          </View>
        ))}
      </GallerySection>
      <GallerySection title={`Loading, with an icon (pressed ${presses} times)`}>
        <View style={styles.buttons}>
          <ActionButton isLoading title="Save" onPress={press} style={styles.button} />
          <ActionButton Icon={Icons.px24.Scan} title="Scan" onPress={press} style={styles.button} />
        </View>
      </GallerySection>
      <GallerySection isRow title="IconButton">
        <IconButton Icon={Icons.px24.Cross} accessibilityLabel="Close" onPress={press} />
        <IconButton
          Icon={Icons.px24.Trash}
          fillColor={colors.danger}
          accessibilityLabel="Delete"
          onPress={press}
        />
        <IconButton disabled Icon={Icons.px24.Edit} accessibilityLabel="Edit" />
      </GallerySection>
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 8, padding: 4, borderRadius: 20 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, height: 44 },
});
