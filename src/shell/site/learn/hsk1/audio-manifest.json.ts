/** Recordings of HSK 1 by what they say. The device speaks everything itself so far. */
export default {};
