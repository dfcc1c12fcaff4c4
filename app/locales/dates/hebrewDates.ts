import hebrew from 'dayjs/locale/he';

// Day.js omits the mark after abbreviated months.
Object.assign(hebrew, {
  monthsShort: 'ינו׳_פבר׳_מרץ_אפר׳_מאי_יוני_יולי_אוג׳_ספט׳_אוק׳_נוב׳_דצמ׳'.split('_'),
});
