import hebrew from 'dayjs/locale/he';

// The library's own leave out the mark that ends a shortened month.
Object.assign(hebrew, {
  monthsShort: 'ינו׳_פבר׳_מרץ_אפר׳_מאי_יוני_יולי_אוג׳_ספט׳_אוק׳_נוב׳_דצמ׳'.split('_'),
});
