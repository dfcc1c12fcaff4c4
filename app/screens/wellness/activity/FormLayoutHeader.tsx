import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, Text, TextInput, View } from 'react-native';
import { drafts } from '@/app/state/drafts';
import { ActionButton } from '@/app/ui/buttons';
import { RichText, stripTags, useFontScale } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface FormLayoutHeaderProps {
  inputInitialValue: string;
  onEstimate: (text: string) => void;
}

export function FormLayoutHeader({ inputInitialValue, onEstimate }: FormLayoutHeaderProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  // Grows with the text, so that the placeholder fits.
  const height = Math.max(132, 104 * useFontScale());
  const description = t('addActivity.description');
  const [text, setText] = useState(inputInitialValue);
  useEffect(() => drafts.save('activity', text || undefined), [text]);

  function submit() {
    Keyboard.dismiss();
    onEstimate(text);
  }

  return (
    <View style={styles.header}>
      <RichText
        text={description}
        tags={{ bold: styles.bold }}
        reservedWidth={64}
        style={[styles.description, { color: colors.text }]}
      />
      <TextInput
        multiline
        autoCorrect={false}
        spellCheck={false}
        value={text}
        onChangeText={setText}
        placeholder={t('addActivity.inputPlaceholder')}
        placeholderTextColor={colors.textSecondary}
        accessibilityLabel={stripTags(description)}
        style={[
          styles.field,
          { height, color: colors.text, backgroundColor: colors.field, borderColor: colors.border },
        ]}
      />
      <ActionButton title={t('addActivity.addActivity')} disabled={!text} onPress={submit} />
      <View style={styles.divider}>
        <View style={[styles.line, { backgroundColor: colors.border }]} />
        <Text style={[styles.dividerText, { color: colors.textSecondary }]}>
          {t('addActivity.orSelectFromTheList')}
        </Text>
        <View style={[styles.line, { backgroundColor: colors.border }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 16, gap: 16 },
  description: { ...Typography.Body17Regular, textAlign: 'center', paddingHorizontal: 16 },
  // Inherits the font size, which depends on the longest word.
  bold: { ...Typography.Body17Semibold, fontSize: undefined, lineHeight: undefined },
  field: {
    ...Typography.Body17Regular,
    borderRadius: 20,
    borderWidth: 1,
    padding: 16,
    paddingTop: 16,
    textAlignVertical: 'top',
  },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  dividerText: Typography.Subheadline15Regular,
  line: { flex: 1, height: StyleSheet.hairlineWidth },
});
