/**
 * An empty module that runs nothing and exports nothing.
 */
export {};
