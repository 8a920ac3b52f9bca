/** What a learner can say about themselves in the local profile. */
export type Profile = {
  /**
   * Null stands for a question not answered yet. Otherwise this holds an id from `levels` below,
   * not its label.
   */
  level: string | null;
  nativeLang: string | null;
  interest: string | null;
  /**
   * Set when the wizard ends, also by its skip button, so the three answers can still be null.
   */
  onboarded: boolean;
};

/**
 * The ids are what gets stored and compared, so renaming one cuts kept profiles off from their
 * label. The order here is the order of the buttons.
 */
export const levels = [
  { id: 'beginner', label: '零基础', labelEn: 'Beginner', desc: '还没学过中文' },
  { id: 'hsk1', label: 'HSK 1', labelEn: 'HSK 1', desc: '能说简单日常用语' },
  { id: 'hsk2', label: 'HSK 2', labelEn: 'HSK 2', desc: '能进行简单交流' },
  { id: 'hsk3', label: 'HSK 3', labelEn: 'HSK 3', desc: '能完成基本生活沟通' },
  { id: 'hsk4', label: 'HSK 4', labelEn: 'HSK 4', desc: '能进行较复杂交流' },
  { id: 'hsk5', label: 'HSK 5', labelEn: 'HSK 5', desc: '能阅读中文报刊' },
  { id: 'hsk6', label: 'HSK 6', labelEn: 'HSK 6', desc: '能轻松理解中文' },
  { id: 'hsk7-9', label: 'HSK 7-9', labelEn: 'HSK 7-9', desc: '高级/专业水平' },
];
export const languages = [
  { id: 'en', label: '英语', flag: '🇬🇧' },
  { id: 'fr', label: '法语', flag: '🇫🇷' },
  { id: 'zh', label: '中文', flag: '🇨🇳' },
  { id: 'other', label: '其他', flag: '🌍' },
];
export const interests = [
  { id: 'learn', label: '学中文', icon: '📖', desc: 'HSK备考、日常对话' },
  { id: 'business', label: '找企业/产品', icon: '🏢', desc: '贸易、采购、合作' },
  { id: 'travel', label: '旅游/文化', icon: '🏖️', desc: '景点、城市、文化体验' },
  { id: 'cooperation', label: '找合作机会', icon: '🤝', desc: '项目、投资、代理' },
];
