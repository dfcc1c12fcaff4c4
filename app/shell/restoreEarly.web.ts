// `public/index.html` already reads the stored data. It is restored while fonts and translations load.
export {};
