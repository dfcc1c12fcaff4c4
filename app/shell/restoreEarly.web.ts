// The page reads the store itself. It is restored later, while fonts and translations load.
export {};
