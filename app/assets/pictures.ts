// Made by scripts/art/index.mjs from the pictures in this folder.

/** The app's pictures, by the place that shows them. */
export const Pictures = {
  mascots: {
    backgrounds: {
      bamboo: require('./mascots/backgrounds/bamboo.webp'),
      blobbo: require('./mascots/backgrounds/blobbo.webp'),
      cappy: require('./mascots/backgrounds/cappy.webp'),
      kurwin: require('./mascots/backgrounds/kurwin.webp'),
      robbin: require('./mascots/backgrounds/robbin.webp'),
      whisky: require('./mascots/backgrounds/whisky.webp'),
      zavevi: require('./mascots/backgrounds/zavevi.webp'),
    },
    bamboo: require('./mascots/bamboo.webp'),
    blobbo: require('./mascots/blobbo.webp'),
    cappy: require('./mascots/cappy.webp'),
    duck: {
      blink: require('./mascots/duck/blink.webp'),
      kick: require('./mascots/duck/kick.webp'),
      shadow: require('./mascots/duck/shadow.webp'),
      still: require('./mascots/duck/still.webp'),
      turn: require('./mascots/duck/turn.webp'),
      turnIdle: require('./mascots/duck/turnIdle.webp'),
    },
    kurwin: require('./mascots/kurwin.webp'),
    robbin: require('./mascots/robbin.webp'),
    whisky: require('./mascots/whisky.webp'),
    zavevi: require('./mascots/zavevi.webp'),
  },
};
