export const StringUtils = {
  isNotEmpty: (value: unknown): value is string => typeof value === 'string' && value.trim() !== '',
};
