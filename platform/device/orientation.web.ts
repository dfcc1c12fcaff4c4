/** A browser's window keeps the form that the person gives it. */
export const lockToPortrait = async () => {};

export const onOrientationChange = () => () => {};
