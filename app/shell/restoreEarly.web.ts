// The page itself reads what is stored. It is taken over once fonts and texts have been asked for, and
// while they are on their way.
export {};
