import vietnamese from 'dayjs/locale/vi';

// Day.js uses "Th05" and "thứ năm", but phones use "thg 5" and "Thứ Năm".
Object.assign(vietnamese, {
  weekdays: 'Chủ Nhật_Thứ Hai_Thứ Ba_Thứ Tư_Thứ Năm_Thứ Sáu_Thứ Bảy'.split('_'),
  monthsShort: Array.from({ length: 12 }, (_, month) => `thg ${month + 1}`),
});
