const HEX = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})/i;

function getChannels(color: string) {
  const hex = HEX.exec(color);
  if (hex) return hex.slice(1).map(channel => parseInt(channel, 16));
  return (color.match(/[\d.]+/g) ?? []).slice(0, 3).map(Number);
}

/** Returns the colour in `rgba` notation with another alpha. */
export const withAlpha = (color: string, alpha: number) =>
  `rgba(${getChannels(color).join(', ')}, ${alpha})`;
