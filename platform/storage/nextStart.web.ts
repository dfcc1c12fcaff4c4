const KEY = 'nextStart';

/** Each tab leaves a text of its own, which outlives a reload. */
export const nextStart = {
  leave: (text: string) => sessionStorage.setItem(KEY, text),
  take(): string | undefined {
    const text = sessionStorage.getItem(KEY) ?? undefined;
    sessionStorage.removeItem(KEY);
    return text;
  },
};
