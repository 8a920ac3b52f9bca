import { settings } from '@/lib/settings';

// Nobody can open these papers yet, so only who asks for their level fetches them.
if (/[?&](paper=hsk4|level=4(&|$))/.test(location.search))
  document.write(`<script src="hsk4-real-papers.js?v=${settings.release}"></script>`);
