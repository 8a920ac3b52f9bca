/*
 * Renders the universities topic page and adds a Chinese band inviting schools, whose link passes
 * type=school to the joining form.
 */
import { universities } from '@/discover/content/topics/universities';
import { TopicPage } from '@/discover/topic-page';

const ForSchools = () => (
  <aside class="card school-band" lang="zh-CN">
    <div>
      <strong>你的学校想招收国际学生？</strong>
      <p>免费提交学校的介绍，我们看过以后再公开。</p>
    </div>
    <a class="btn btn-secondary" href="../pages/merchant-join.html?type=school">
      提交学校 →
    </a>
  </aside>
);

export default () => (
  <TopicPage name="universities" picture="edu-banner" of={universities} band={<ForSchools />} />
);
