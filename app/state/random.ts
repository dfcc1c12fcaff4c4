/** A whole number from `min` to `max`, both included. */
export const randomInteger = (min: number, max: number): number =>
  min + Math.floor(Math.random() * (max - min + 1));

/** A date-time on that day. */
export function randomTimeOn(day: string): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${day} ${twoDigits(randomInteger(0, 23))}:${twoDigits(randomInteger(0, 59))}:00`;
}
