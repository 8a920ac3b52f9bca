/** Chinese words that may stand for one another wherever they stand, those of more signs first. */
const sets = `
很 非常 特别 挺 极其 | 你 您 | 他 她 它 | 我们 咱们 | 没 没有 | 块 元 | 和 跟 与 | 能 能够 可以 | 应该 应当 | 但是 可是 不过 | 因为 由于
以前 之前 | 以后 之后 | 里 里边 里面 | 外面 外边 外头 | 前面 前边 | 后面 后边 | 旁边 边上 | 下面 底下 | 常常 经常 时常
一起 一块儿 | 一共 总共 | 马上 立刻 | 赶快 赶紧 | 怎么 怎样 如何 | 很多 许多 不少 好多 | 早上 早晨 | 夜里 夜晚 | 星期天 星期日 周日 | 星期六 周六
这儿 这里 | 那儿 那里 | 哪儿 哪里 | 现在 目前 | 最近 近来 | 刚才 刚刚 刚 | 大约 大概 | 突然 忽然 | 仍然 依然 | 也许 或许 | 一定 肯定 | 好像 似乎
妈妈 母亲 妈 | 爸爸 父亲 爸 | 奶奶 外婆 姥姥 祖母 | 爷爷 外公 姥爷 祖父 | 丈夫 老公 | 妻子 老婆 太太 | 孩子 小孩 小朋友 儿童 小孩子 | 医生 大夫
老师 教师 | 员工 职工 | 客人 顾客 | 男朋友 男友 | 女朋友 女友 | 老人 老年人 | 家乡 老家 故乡 | 国外 外国 海外 | 农村 乡下 乡村 | 中文 汉语 普通话
法语 法文 | 英语 英文 | 房间 屋子 | 酒店 宾馆 旅馆 | 饭馆 餐馆 餐厅 | 电影 影片 | 照片 相片 | 村子 村庄 | 火车 列车 | 价格 价钱 | 办法 方法
喜欢 喜爱 爱 | 学 学习 | 看见 看到 见到 | 听见 听到 | 觉得 认为 | 旅游 旅行 | 修建 建造 | 举办 举行 | 选择 挑选 | 漂亮 好看 美丽
高兴 开心 快乐 | 有名 著名 出名 | 厕所 洗手间 卫生间 | 自行车 单车 | 公共汽车 公交车 公车 巴士 | 电脑 计算机 | 外套 大衣 | 西红柿 番茄
土豆 马铃薯 | 月亮 月球 | 工资 薪水 | 词典 字典 | 课本 教材 教科书 | 作业 功课 | 衬衫 衬衣 | 照顾 照看 照料 | 疼 痛
`
  .trim()
  .split(/\s*[|\n]\s*/)
  .map((words) => words.split(' '));

const rootOf = new Map(sets.flatMap(([root = '', ...others]) => others.map((word) => [word, root] as const)));
const others = new RegExp([...rootOf.keys()].sort((a, b) => b.length - a.length).join('|'), 'gu');
/** 花儿 is 花, but 儿子, 女儿 and 这儿 are no such words. */
const ending = /([^\P{Script=Han}女婴幼少孤胎这那哪])儿(?![子童女媳科歌])/gu;

/** A text with one word for all that may stand there. */
export const inRoots = (chinese: string): string =>
  chinese.replace(ending, '$1').replace(others, (word) => rootOf.get(word)!);
