/** The console of the sales team, for a page of its own: customers, checks, training and figures, all from the sample. */
import { type ComponentChild, render } from 'preact';
import type {} from './cloud-crm';
import type { Customer, SopItem, TrainingScenario } from './records';
import { fitOf, markOf, rateOf } from './rules';
import { itemName } from './sample';

/** What somebody says who covers an item. */
const keywords: Record<string, string[]> = {
  询问产品技术参数: ['参数', '规格', '型号', '技术', '性能'],
  询问目标非洲国家: ['国家', '地区', '哪里', '哪个'],
  询问产品在中国落地依赖条件: ['条件', '依赖', '基础', '设施', '落地'],
  了解成本预算: ['预算', '价格', '成本', '多少钱', '费用'],
  收集企业顾虑痛点: ['顾虑', '担心', '问题', '困难', '痛点'],
  约定下次跟进时间: ['下次', '跟进', '联系', '时间', '再聊'],
};

/**
 * One of these is drawn at random whatever the user wrote, so each has to make sense after any
 * sentence.
 */
const replies = [
  '好的，我了解了。那你们的产品在我们国家的适应性怎么样？',
  '这个价格有点高，我们预算有限，能优惠吗？',
  '我们比较担心售后服务和配件供应的问题。',
  '能给我一些你们在非洲其他国家的成功案例吗？',
  '好的，我需要和团队商量一下，下周再联系你可以吗？',
];

/** The items that a sentence covers. */
export const covered = (template: readonly SopItem[], sentence: string): string[] =>
  template
    .filter((item) => keywords[itemName(item)]?.some((word) => sentence.includes(word)))
    .map(({ text }) => text);

/**
 * Makes a speaker out of a scenario's name: '新能源商务谈判' gives '新能源采购经理'. A name with neither phrase
 * goes into the sentence unchanged.
 */
export const greeting = ({ name }: Pick<TrainingScenario, 'name'>): string =>
  `你好，我是${name.replace('初次接触', '客户').replace('商务谈判', '采购经理')}，我对你们的产品很感兴趣，能介绍一下吗？`;

/** Heights of the bars of a trend, from 20 to 100 pixels. */
export function trend(rates: readonly number[]): number[] {
  // An empty list is harmless: the bounds become infinite, but map has nothing to run on and gives
  // [].
  const lowest = Math.min(...rates);
  // Equal rates have the range 0, which becomes 1, so nothing is divided by zero and the bars
  // stand at 20. For 55, 68 and 72 the range is 17, and 68 gives 13 / 17 * 80 + 20, about 81.
  const range = Math.max(...rates) - lowest || 1;
  return rates.map((rate) => ((rate - lowest) / range) * 80 + 20);
}

const place = (id: string) => document.getElementById(id);
/**
 * Skips an id that the page lacks, so a page may leave out a panel without an error. Rendering
 * again into the same element lets Preact update what it drew there before.
 */
const put = (id: string, part: ComponentChild) => {
  const element = place(id);
  if (element) render(part, element);
};
/**
 * For elements that hold one text and nothing else. textContent replaces all children, so don't
 * use it on an element that put draws into.
 */
const write = (id: string, text: string) => {
  const element = place(id);
  if (element) element.textContent = text;
};
/**
 * A missing select counts as no choice, which the customer filter treats as no restriction.
 */
const chosen = (id: string) => (place(id) as HTMLSelectElement | null)?.value ?? '';

/**
 * Classes for the label of a status. One that is not listed, such as 意向强烈, gets 'strong'.
 */
const stages: Record<string, string> = { 初步接触: 'new', 跟进中: 'following' };
const Stage = ({ of: { status } }: { of: Customer }) => (
  <span class={`status ${stages[status] ?? 'strong'}`}>{status}</span>
);
/**
 * Neither this table nor the next has an entry for 'none', so the code that uses them tests the
 * fit first.
 */
const badges = { green: '可行', yellow: '高风险', red: '难复制' };
const verdicts = { green: '🟢 小范围试点可行', yellow: '🟡 高风险需改造', red: '🔴 难直接复制' };
const marks = { good: 'high', mid: 'medium', bad: 'low' };

type Message = { role: 'customer' | 'user'; text: string };

/**
 * Fills the panels once and adds the listeners. Call it once, when the page's elements and
 * window.MockCRMData are there: the sample is taken a single time, and a second call would add
 * each listener again. A caller can pass its own random to fix which reply comes.
 */
export function startConsole({ random = Math.random } = {}): void {
  const crm = window.MockCRMData;
  // Set while a training runs; without it sendTrainingMessage does nothing.
  let scenario: TrainingScenario | undefined;
  // The array itself marks the training. Start and end put a new one here, while
  // addTrainingMessage pushes to the current one; a delayed answer relies on that difference.
  let messages: Message[] = [];
  // Full texts of checklist items, with 是否, as covered returns them. Being a set, it counts an
  // item once however often it is touched.
  let ticked = new Set<string>();

  // A tab pairs with its panel by name: data-tab 'x' belongs to the id 'panel-x'. Each toggle is
  // given its state, so the former choice is cleared in the same pass.
  function switchTab(id: string | undefined): void {
    for (const tab of document.querySelectorAll<HTMLElement>('.admin-tab'))
      tab.classList.toggle('active', tab.dataset['tab'] === id);
    for (const panel of document.querySelectorAll('.admin-panel'))
      panel.classList.toggle('active', panel.id === `panel-${id}`);
  }

  function renderCustomers(): void {
    // The ids must stand in the order of the three names on the left. The values are read from the
    // page at each call, so the listeners need to pass nothing.
    const [industry, region, status] = ['filterIndustry', 'filterRegion', 'filterStatus'].map(chosen);
    const shown = (crm?.getCustomers() ?? []).filter(
      (customer) =>
        (!industry || customer.industry === industry) &&
        (!region || customer.region === region) &&
        (!status || customer.status === status),
    );
    put(
      'customerList',
      shown.length
        ? shown.map((customer) => {
            const fit = fitOf(customer);
            // URLSearchParams escapes the values, so an id with a character such as & stays whole.
            const query = new URLSearchParams({ tech: customer.techId, from: 'crm', customer: customer.id });
            return (
              <article key={customer.id} class="customer-card">
                <h3>{customer.name}</h3>
                <Stage of={customer} />
                <p>
                  🌍 {customer.country}（{customer.region}）
                </p>
                <p>🏭 {customer.industry}</p>
                <p>🔧 意向：{customer.interestTech}</p>
                {fit !== 'none' && <span class={`badge ${fit}`}>适配评估:{badges[fit]}</span>}
                <p>👤 {customer.contact}</p>
                <p>📅 最近跟进：{customer.lastFollow}</p>
                <button type="button" onClick={() => showCustomerDetail(customer.id)}>
                  查看详情
                </button>
                <button
                  type="button"
                  onClick={() => location.assign(`/discover/tech-adaptation.html?${query}`)}
                >
                  🌍 推演适配性
                </button>
              </article>
            );
          })
        : '暂无符合条件的企业线索',
    );
  }

  // Draws the dialog's content before opening it. An unknown id leaves the page as it was.
  function showCustomerDetail(id: string): void {
    const customer = crm?.getCustomerById(id);
    if (!customer) return;
    // The assertion holds because a customer was just found through crm.
    const chats = crm!.getChatLogsByCustomer(id);
    // A fit other than 'none' proves that adaptationResult is there, and the assertion at the date
    // below rests on that.
    const fit = fitOf(customer);
    put(
      'customerModalContent',
      <>
        <h2>{customer.name}</h2>
        <Stage of={customer} />
        <p>
          🌍 国家/地区：{customer.country}（{customer.region}）
        </p>
        <p>🏭 行业：{customer.industry}</p>
        <p>🔧 意向技术：{customer.interestTech}</p>
        <p>👤 联系人：{customer.contact}</p>
        <p>📞 电话：{customer.phone}</p>
        <p>📧 邮箱：{customer.email}</p>
        <p>📅 录入时间：{customer.createdAt}</p>
        <p>📝 备注：{customer.notes}</p>
        {fit !== 'none' && (
          <section>
            <h3>🌍 非洲适配评估结果</h3>
            <p>评估等级：{verdicts[fit]}</p>
            <p>评估日期：{customer.adaptationResult!.date}</p>
          </section>
        )}
        <h3>📋 历史沟通记录（{chats.length}条）</h3>
        {chats.length
          ? chats.map(({ id, date, followPerson, content }) => (
              <div key={id}>
                <p>
                  {date} · 跟进人：{followPerson}
                </p>
                <p>{content}</p>
              </div>
            ))
          : '暂无沟通记录'}
      </>,
    );
    place('customerModal')?.classList.add('active');
  }

  const closeModals = () => {
    for (const overlay of document.querySelectorAll('.modal-overlay')) overlay.classList.remove('active');
  };

  function renderSopChecks(): void {
    put(
      'sopCheckList',
      crm?.getAiCheckResults().map((check) => {
        // One number feeds the text, the bar and the colour. A rate of 83, even as the text '83',
        // is 'good' and so gets the class 'high'.
        const rate = rateOf(check);
        const mark = marks[markOf(rate)];
        return (
          <article key={check.id} class="check-card">
            <h3>{check.customerName}</h3>
            <b class={mark}>{rate}%</b>
            <progress class={mark} value={rate} max={100} />
            {check.completed.map((item) => (
              <p key={item}>✅ {item}</p>
            ))}
            {check.missing.map((item) => (
              <p key={item}>❌ {item}</p>
            ))}
            <p>🤖 AI建议：{check.aiSuggestion}</p>
          </article>
        );
      }),
    );
  }

  function renderScenarios(): void {
    put(
      'trainingScenarioList',
      crm?.getTrainingScenarios().map(({ id, name, description, customerPersona }) => (
        <article key={id} class="scenario-card">
          <h3>🎯 {name}</h3>
          <p>{description}</p>
          <p>客户画像：{customerPersona.slice(0, 50)}...</p>
          <button type="button" onClick={() => startTraining(id)}>
            开始练习
          </button>
        </article>
      )),
    );
  }

  /** Shows the choice of scenarios or the conversation. */
  function showTraining(on: boolean): void {
    // The two areas get opposite states, so one is visible while the other is hidden.
    const [choice, talk] = [place('trainingScenarioSelect'), place('trainingChatArea')];
    if (choice) choice.hidden = on;
    if (talk) talk.hidden = !on;
  }

  // Replaces the state before the greeting, because addTrainingMessage draws all that messages
  // holds; otherwise the new talk would continue the old one. An unknown id leaves scenario
  // undefined, and sending then does nothing.
  function startTraining(id: string): void {
    scenario = crm?.getTrainingScenarios().find((one) => one.id === id);
    if (!scenario) return;
    messages = [];
    ticked = new Set();
    showTraining(true);
    write('trainingScenarioTitle', scenario.name);
    addTrainingMessage('customer', greeting(scenario));
    updateLiveSOP();
  }

  // Adds a line and draws the whole talk again. Only the user's lines tick items, since the
  // customer's replies hold keywords too, such as 价格 and 预算. The list of ticks is not redrawn
  // here; callers run updateLiveSOP after it.
  function addTrainingMessage(role: Message['role'], text: string): void {
    messages.push({ role, text });
    if (role === 'user') for (const item of covered(crm?.getSopTemplate() ?? [], text)) ticked.add(item);
    put(
      'trainingChatMessages',
      messages.map(({ role, text }, i) => (
        <div key={i} class={`bubble ${role}`}>
          {text}
        </div>
      )),
    );
    // Comes after the drawing, so that the height includes the new line.
    const list = place('trainingChatMessages');
    if (list) list.scrollTop = list.scrollHeight;
  }

  function updateLiveSOP(): void {
    const template = crm?.getSopTemplate() ?? [];
    put(
      'liveSopItems',
      template.map(({ id, text }) => (
        <p key={id}>
          {ticked.has(text) ? '✅' : '⬜'} {text}
        </p>
      )),
    );
    // Required and optional items count alike: 2 ticked of 6 show 33%. An empty checklist divides
    // by 1 and shows 0%.
    write('liveSopRate', `${Math.round((100 * ticked.size) / (template.length || 1))}%`);
  }

  function sendTrainingMessage(): void {
    const input = place('trainingInput') as HTMLInputElement | null;
    const text = input?.value.trim();
    // A missing field, blank text and a training not begun stop here, before the field is cleared.
    if (!input || !text || !scenario) return;
    input.value = '';
    addTrainingMessage('user', text);
    updateLiveSOP();
    // Keeps the array itself, not a copy. Lines pushed during the wait leave it the same array,
    // while a new training has another one even if its lines are equal.
    const talk = messages;
    setTimeout(() => {
      // A training that has ended, or begun anew, gets no late answer.
      if (talk === messages) addTrainingMessage('customer', replies[Math.floor(random() * replies.length)]!);
    }, 1000);
  }

  // The new array also makes an answer that is still waiting drop itself. The drawn lines stay in
  // the hidden area until the next start draws over them.
  function endTraining(): void {
    showTraining(false);
    scenario = undefined;
    messages = [];
    ticked = new Set();
  }

  function renderDashboard(): void {
    const stats = crm?.getStats();
    if (!stats) return;
    const { green, yellow, red, pending } = stats.adaptationResults;
    write('statTotalCustomers', String(stats.totalCustomers));
    write('statTotalChats', String(stats.totalChats));
    write('statAvgSopRate', `${stats.avgSopCompletionRate}%`);
    // Assessed customers over all: with the sample, 2 + 1 + 0 of 6 gives 3/6.
    write('statAdaptationDone', `${green + yellow + red}/${stats.totalCustomers}`);

    // Takes the shown value and the height in pixels apart, as a bar may show '68%' and stand 81
    // pixels high. The label is the key, so labels within one chart must differ.
    const bars = (bars: [label: string, value: string | number, height: number][]) =>
      bars.map(([label, value, height]) => (
        <div key={label} class="bar">
          <b>{value}</b>
          <i style={{ display: 'block', height: `${height}px` }} />
          <span>{label}</span>
        </div>
      ));
    // The largest count stands 100 pixels high and the others get their share: 2, 2, 1, 1 give
    // 100, 100, 50, 50. If all are 0, `largest &&` gives the height 0 and avoids dividing by zero.
    const counted = (counts: Record<string, number>) => {
      const largest = Math.max(...Object.values(counts));
      return bars(
        Object.entries(counts).map(([name, count]) => [name, count, largest && (100 * count) / largest]),
      );
    };
    put('statusChart', counted(stats.customersByStatus));
    put('regionChart', counted(stats.customersByRegion));
    const months = stats.sopCompletionByMonth;
    // trend keeps the order, so heights[i] belongs to months[i]. In the label '2026-07' is cut to
    // '07月'.
    const heights = trend(months.map(({ rate }) => rate));
    put(
      'sopTrendChart',
      bars(months.map(({ month, rate }, i) => [`${month.slice(5)}月`, `${rate}%`, heights[i]!])),
    );
    const fits = { '🟢 可行': green, '🟡 高风险': yellow, '🔴 难复制': red, '⏳ 待评估': pending };
    put(
      'adaptationPie',
      Object.entries(fits).map(([label, count]) => (
        <p key={label}>
          <b>{count}</b> {label}
        </p>
      )),
    );
  }

  // The tab's name is read at the click, not when the listener is added.
  for (const tab of document.querySelectorAll<HTMLElement>('.admin-tab'))
    tab.addEventListener('click', () => switchTab(tab.dataset['tab']));
  renderCustomers();
  renderSopChecks();
  renderScenarios();
  renderDashboard();
  // renderCustomers reads all three filters itself, so the same function serves each select.
  for (const id of ['filterIndustry', 'filterRegion', 'filterStatus'])
    place(id)?.addEventListener('change', renderCustomers);
  for (const button of document.querySelectorAll('.modal-close'))
    button.addEventListener('click', closeModals);
  // Clicks inside the dialog bubble up to the overlay with another target; the comparison keeps
  // them from closing it.
  for (const overlay of document.querySelectorAll('.modal-overlay'))
    overlay.addEventListener('click', ({ target }) => target === overlay && closeModals());
  place('trainingSendBtn')?.addEventListener('click', sendTrainingMessage);
  place('trainingInput')?.addEventListener('keydown', (event) => {
    // Enter also confirms a word in an input method, as when typing Chinese. Such a key press has
    // isComposing set and must not send a half-written line.
    if (event.key === 'Enter' && !event.isComposing) sendTrainingMessage();
  });
  place('endTrainingBtn')?.addEventListener('click', endTraining);
}
