import greek from 'dayjs/locale/el';
import { inflectMonths } from './inflectMonths';

// Day.js lacks the names for AM and PM, and the accent of "Μάι".
Object.assign(greek, {
  meridiem: (hour: number) => (hour < 12 ? 'π.μ.' : 'μ.μ.'),
  monthsShort: 'Ιαν_Φεβ_Μαρ_Απρ_Μάι_Ιουν_Ιουλ_Αυγ_Σεπ_Οκτ_Νοε_Δεκ'.split('_'),
});
inflectMonths(
  greek,
  'Ιανουαρίου_Φεβρουαρίου_Μαρτίου_Απριλίου_Μαΐου_Ιουνίου_Ιουλίου_Αυγούστου_Σεπτεμβρίου_Οκτωβρίου_Νοεμβρίου_Δεκεμβρίου',
);
