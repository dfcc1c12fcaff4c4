/** Whether screen readers read the `accessibilityLabel` of text without a role. */
export const IS_PLAIN_TEXT_LABELLED = true;
