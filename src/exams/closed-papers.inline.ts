import { settings } from '@/lib/settings';

// Nobody can open these papers yet, so only who asks for their level fetches them.
const scripts = { 2: 'hsk2-full-paper', 4: 'hsk4-real-papers' };
for (const [level, script] of Object.entries(scripts))
  if (new RegExp(`[?&](paper=hsk${level}|level=${level}(&|$))`).test(location.search))
    document.write(`<script src="${script}.js?v=${settings.release}"></script>`);
