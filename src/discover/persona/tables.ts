/** Who a visitor can be. The texts are Chinese alone. */
type Choice = { code: string; name: string; icon: string; desc: string };

/**
 * Holds the choices offered to a visitor: countries, identities, industries and cities. The short
 * rows are turned into objects once, when the module loads, and the question steps draw their
 * options from the results. Codes of the first three tables are saved in the persona and looked up
 * again later, so changing one leaves older records without a match.
 */
const countryRows: [code: string, name: string, flag: string][] = [
  ['CN', '中国', '🇨🇳'],
  ['US', '美国', '🇺🇸'],
  ['UK', '英国', '🇬🇧'],
  ['FR', '法国', '🇫🇷'],
  ['DE', '德国', '🇩🇪'],
  ['JP', '日本', '🇯🇵'],
  ['KR', '韩国', '🇰🇷'],
  ['NG', '尼日利亚', '🇳🇬'],
  ['KE', '肯尼亚', '🇰🇪'],
  ['EG', '埃及', '🇪🇬'],
  ['ZA', '南非', '🇿🇦'],
  ['GH', '加纳', '🇬🇭'],
  ['ET', '埃塞俄比亚', '🇪🇹'],
  ['TZ', '坦桑尼亚', '🇹🇿'],
  ['UG', '乌干达', '🇺🇬'],
  ['SN', '塞内加尔', '🇸🇳'],
  ['CI', '科特迪瓦', '🇨🇮'],
  ['CM', '喀麦隆', '🇨🇲'],
  ['MA', '摩洛哥', '🇲🇦'],
  ['OTHER', '其他国家', '🌍'],
];
/**
 * The picture is called `flag` here, not `icon` as in the other tables; the question step passes
 * it on under the other name.
 */
export const countries = countryRows.map(([code, name, flag]) => ({ code, name, flag }));

/**
 * `general` is more than a choice: skipping the questions saves it, and the badge falls back to
 * it.
 */
export const identities: Choice[] = [
  { code: 'student', name: '学生', icon: '🎓', desc: '我想学中文，了解中国的学校' },
  { code: 'entrepreneur', name: '创业者', icon: '🚀', desc: '我想找机会和合作伙伴' },
  { code: 'business', name: '企业人员', icon: '💼', desc: '我想找中国的供应商和产品' },
  { code: 'researcher', name: '研究者', icon: '🔬', desc: '我研究中国的技术和产业' },
  { code: 'traveler', name: '旅行者', icon: '✈️', desc: '我想去中国旅行，看看那里的文化' },
  { code: 'general', name: '普通用户', icon: '👤', desc: '我想了解中国' },
];

/**
 * Code and name are both saved with an interest, so a renamed industry keeps its old name in
 * records already stored.
 */
export const industries: Choice[] = [
  { code: 'agriculture', name: '农业', icon: '🌾', desc: '种植技术、农机、农产品' },
  { code: 'technology', name: '科技', icon: '💻', desc: '人工智能、机器人、电子、互联网' },
  { code: 'trade', name: '贸易', icon: '📦', desc: '进出口、采购、批发' },
  { code: 'manufacturing', name: '制造', icon: '🏭', desc: '工厂、加工、工业产品' },
  { code: 'education', name: '教育', icon: '📚', desc: '学中文、留学、培训' },
  { code: 'culture', name: '文化', icon: '🏮', desc: '中国文化、艺术、历史' },
  { code: 'energy', name: '能源', icon: '⚡', desc: '新能源、太阳能、电力' },
  { code: 'construction', name: '建筑', icon: '🏗️', desc: '建材、工程、基础设施' },
  { code: 'logistics', name: '物流', icon: '🚚', desc: '跨境物流、运输、仓储' },
  { code: 'healthcare', name: '医疗', icon: '🏥', desc: '医疗设备、药品、健康' },
];

const cityRows: [code: string, name: string, icon: string, ...tags: string[]][] = [
  ['shenzhen', '深圳', '🌆', '科技', '电子', '创业'],
  ['guangzhou', '广州', '🛍️', '广交会', '贸易', '美食'],
  ['shanghai', '上海', '🏙️', '金融', '国际', '展会'],
  ['yiwu', '义乌', '📦', '小商品', '批发', '采购'],
  ['jingzhou', '荆州', '🏯', '农业', '历史', '长江'],
  ['beijing', '北京', '🏛️', '首都', '大学', '文化'],
  ['hangzhou', '杭州', '🛶', '电商', '西湖', '茶'],
  ['chengdu', '成都', '🐼', '熊猫', '美食', '生活'],
];
/**
 * Everything after the third column is gathered into `tags`, so a row may have any number of them.
 */
export const cities = cityRows.map(([code, name, icon, ...tags]) => ({ code, name, icon, tags }));
