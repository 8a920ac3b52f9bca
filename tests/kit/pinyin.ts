/** Finds a Chinese text whose words carry their pinyin, in a name or a text of the page. */
export const withPinyin = (chinese: string) => new RegExp([...chinese].join('[\\s\\p{Script=Latin}’]*'), 'u');
