import vietnamese from 'dayjs/locale/vi';

// The library's own say "Th05", where phones say "thg 5".
Object.assign(vietnamese, {
  monthsShort: Array.from({ length: 12 }, (_, month) => `thg ${month + 1}`),
});
