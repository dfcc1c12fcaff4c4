/** On phones the client keeps its queue in a file of its own. */
export const posthogStorage = undefined;
