import { safeStore } from '@/lib/device/storage';
import { settings } from '@/lib/settings';
import { nearest, wantedLevel } from '@/practice/level';
import { quickData } from '@/practice/quick/data';

const levels = Object.keys(JSON.parse(document.body.dataset['levels'] ?? '{}'));
window.QUICK_DATA = quickData(levels);

// Its cards run before the next script, which may put others in front of them.
const level = nearest(wantedLevel(new URLSearchParams(location.search), safeStore()), levels);
if (level) document.write(`<script src="quick-data/${level}.js?v=${settings.release}"></script>`);
