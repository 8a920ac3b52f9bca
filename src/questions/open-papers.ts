/** Levels whose papers can be taken. Another one opens as soon as it stands here. */
export const openLevels = ['1'];

export const isOpenPaper = (key: string) => openLevels.includes(key.match(/^hsk(\d)(?:_|$)/)?.[1] ?? '');
