import { Hanzi } from '@/ui/at-build/brush';
import { Arm, Person, skin, Thing } from './parts';

/** A boy reads at his desk in class, before the blackboard. */
export const Classroom = () => (
  <>
    <rect width="640" height="480" fill="#fdf3dc" />
    <rect y="392" width="640" height="88" fill="#d9b382" />
    <rect y="386" width="640" height="8" fill="#c39a68" />
    {/* blackboard */}
    <rect x="40" y="34" width="560" height="264" rx="8" fill="#b27a45" />
    <rect x="54" y="48" width="532" height="236" rx="3" fill="#23614f" />
    <path d="M54 170 250 48H340L54 226Z" fill="#fff" opacity="0.05" />
    <rect x="96" y="296" width="448" height="12" rx="4" fill="#8f5f33" />
    <rect x="440" y="286" width="46" height="11" rx="3" fill="#e9e4da" />
    <rect x="136" y="290" width="28" height="6" rx="3" fill="#fff" />
    <rect x="170" y="290" width="22" height="6" rx="3" fill="#ffd36b" />
    {[...'上中下'].map((sign, i) => (
      <Hanzi key={sign} sign={sign} x={112} y={96 + i * 66} size={56} fill="#eaf6f0" />
    ))}
    {[...'人口手'].map((sign, i) => (
      <Hanzi key={sign} sign={sign} x={528} y={96 + i * 66} size={56} fill="#eaf6f0" />
    ))}

    {/* chair and boy */}
    <rect x="232" y="236" width="176" height="150" rx="14" fill="#c98b4f" />
    <Person face="boy-light" x={320} y={218} size={142} clothes="#2f7fd1">
      <path d="M-30 14 0 44 30 14 40 26 0 62-40 26Z" fill="#fff" />
    </Person>

    {/* desk */}
    <path d="M96 372H544L580 412H60Z" fill="#e9b16c" />
    <rect x="60" y="412" width="520" height="22" fill="#c98b4f" />
    <path d="M84 430H112V480H84ZM528 430H556V480H528Z" fill="#a86f3d" />
    <Thing name="pencil" x={150} y={384} size={44} turn={50} />
    <Thing name="backpack" x={498} y={360} size={84} />

    {/* the book that he holds up with both hands */}
    <Arm clothes="#2f7fd1" width={34} d="M238 300Q202 356 236 352" hand={[240, 350]} />
    <Arm clothes="#2f7fd1" width={34} d="M402 300Q438 356 404 352" hand={[400, 350]} />
    <path d="M226 262Q276 250 320 268Q364 250 414 262V370Q364 358 320 376Q276 358 226 370Z" fill="#d8432f" />
    <path d="M320 268V376" stroke="#a92d1d" stroke-width="6" />
    <path d="M232 258Q276 244 320 262Q364 244 408 258V266Q364 254 320 272Q276 254 232 266Z" fill="#fff" />
    <Hanzi sign="语" x={272} y={314} size={54} fill="#ffe3a6" />
    <Hanzi sign="文" x={368} y={314} size={54} fill="#ffe3a6" />
    <path
      d="M222 336h22M222 350h22M418 336h-22M418 350h-22"
      stroke={skin}
      stroke-width="13"
      stroke-linecap="round"
    />
  </>
);
