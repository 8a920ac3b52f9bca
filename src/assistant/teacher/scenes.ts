/** The pictures to talk about, and what the teacher knows of each. */
export const scenes: readonly [file: string, description: string][] = [
  [
    'hsk1-scene-01.png',
    '一家四口（爸爸、妈妈、一个儿子、一个女儿）坐在饭桌边吃饭，桌上有米饭、青菜和水果，桌面上铺着桌布，上方有一盏吊灯',
  ],
  ['hsk1-scene-02.png', '一个男孩坐在教室的课桌前，双手举着一本打开的书在读，身后是一块大黑板'],
  [
    'hsk1-scene-03.png',
    '医院病房里，一位穿白大褂、戴眼镜的医生笑着跟坐在病床上的小男孩说话，墙上有红十字标志，旁边有输液架和绿植',
  ],
  [
    'hsk1-scene-04.png',
    '超市水果区，一位背黄色包的女士提着篮子挑水果，柜台后面一位穿黄色围裙的店员在笑，货架上摆满水果和蔬菜',
  ],
  [
    'hsk1-scene-05.png',
    '下雨天，一个穿黄T恤、蓝短裤、红色雨靴的小孩打着彩色雨伞走过地面上的水洼，旁边有绿色灌木',
  ],
  ['hsk1-scene-06.png', '一只橘色小猫坐在书桌下面，桌面上有一本打开的书，周围有绿植、台灯、相框'],
];

const folder = '/assets/images/hsk1/scenes/';

export type Scene = { picture: string; description: string };

/** A scene by chance, but never the last one again. */
export function nextScene(last: string, dice = Math.random): Scene {
  const sceneAt = (at: number): Scene => {
    const [file, description] = scenes[at % scenes.length]!;
    return { picture: folder + file, description };
  };
  const at = Math.floor(dice() * scenes.length);
  return sceneAt(at).picture === last ? sceneAt(at + 1) : sceneAt(at);
}
