// Enables lazy loading and adds web APIs on phones, which other modules rely on.
import 'expo';
