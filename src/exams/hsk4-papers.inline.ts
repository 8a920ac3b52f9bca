import { settings } from '@/lib/settings';

// Nobody can open these papers yet, so only who asks for their level fetches them.
if (/[?&](paper=hsk4|level=4(&|$))/.test(location.search))
  for (const script of ['hsk4-real-papers', 'hsk4-mock-papers'])
    document.write(`<script src="${script}.js?v=${settings.release}"></script>`);
