/** Plants that no emoji shows, drawn on a field of 100 × 100 with the emojis' soft shading. */
const shade = (id: string, light: string, dark: string): string =>
  `<radialGradient id="${id}" cx=".36" cy=".28" r=".85"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>`;

/** A star with many short points: thorny skins. */
function spikes(cx: number, cy: number, inner: number, outer: number, count: number): string {
  const points: string[] = [];
  for (let i = 0; i < count * 2; i++) {
    const angle = (Math.PI * i) / count;
    const radius = i % 2 ? inner : outer;
    points.push(`${(cx + radius * Math.sin(angle)).toFixed(1)} ${(cy - radius * Math.cos(angle)).toFixed(1)}`);
  }
  return `M${points.join('L')}Z`;
}

export const bodies: Record<string, string> = {
  slime:
    `<defs>${shade('a', '#c9f59a', '#3fae4e')}</defs>` +
    '<path d="M50 16C78 16 92 44 94 70c2 18-14 22-22 18-6-3-10 4-22 4s-16-7-22-4C20 92 4 88 6 70 8 44 22 16 50 16z" fill="url(#a)"/>' +
    '<path d="M24 40q6-12 18-14" stroke="#fff" stroke-opacity=".7" stroke-width="6" stroke-linecap="round" fill="none"/>' +
    '<path d="M50 18Q48 4 32 4q2 12 18 14zM50 18Q54 0 72 4q-4 14-22 14z" fill="#2f9a3d"/>',
  lotusRoot:
    `<defs>${shade('a', '#fff3e2', '#d9a882')}</defs>` +
    '<path d="M36 10q14-8 28 0 10 8 4 18H32q-6-10 4-18z" fill="url(#a)"/><path d="M30 28h40q22 10 20 34-4 30-40 32-36-2-40-32-2-24 20-34z" fill="url(#a)"/>' +
    '<path d="M32 28q18 6 36 0" stroke="#a5764f" stroke-width="5" fill="none" stroke-linecap="round"/>' +
    '<path d="M50 12Q46 0 34 0q2 10 16 12zM50 12Q56-2 68 2q-4 10-18 10z" fill="#3aa655"/>',
  kelp:
    `<defs>${shade('a', '#6fd08a', '#146b52')}</defs>` +
    '<path d="M18 96C2 70 22 60 14 38 10 24 20 10 26 6c2 14 10 18 10 34 4-18 4-26 14-38 10 12 10 20 14 38 0-16 8-20 10-34 6 4 16 18 12 32-8 22 12 32-4 58-14 4-50 4-64 0z" fill="url(#a)"/>' +
    '<path d="M30 20q2 14-4 26M70 20q-2 14 4 26M50 14v18" stroke="#b9f2c0" stroke-opacity=".6" stroke-width="3" fill="none" stroke-linecap="round"/>',
  cattail:
    `<defs>${shade('a', '#c98a54', '#6b3b1d')}</defs>` +
    '<path d="M46 96Q20 92 8 52q24 10 38 44zM54 96q26-4 38-44Q68 62 54 96z" fill="#57b046"/><path d="M47 78h6v20h-6z" fill="#3f8f36"/>' +
    '<path d="M26 26L24 2l16 12h20L76 2l-2 24q6 10 6 24 0 32-30 32T20 50q0-14 6-24z" fill="url(#a)"/>' +
    '<path d="M29 18V8l8 7zM71 18V8l-8 7z" fill="#ffb3b8"/>',
  bamboo:
    `<defs><linearGradient id="a"><stop offset="0" stop-color="#a6e26a"/><stop offset=".5" stop-color="#63bd42"/><stop offset="1" stop-color="#2f8a35"/></linearGradient></defs>` +
    '<path d="M26 22h48q4 12 0 24 4 12 0 24 4 14 0 26H26q-4-12 0-26-4-12 0-24-4-12 0-24z" fill="url(#a)"/>' +
    '<path d="M25 70h50" stroke="#2a7430" stroke-width="4" stroke-linecap="round"/><path d="M74 60q18-16 24-4-10 10-24 4zM26 84Q8 74 2 86q10 8 24-2z" fill="#3fa13b"/>',
  durian:
    `<defs>${shade('a', '#e8ea6a', '#7f9a1e')}</defs><path d="M46 2h8v14h-8z" fill="#7a5326"/>` +
    `<path d="${spikes(50, 56, 36, 45, 22)}" fill="#667f18"/><path d="${spikes(50, 55, 32, 40, 18)}" fill="url(#a)"/>`,
  dragonFruit:
    `<defs>${shade('a', '#ff8fc0', '#d61f6f')}</defs><path d="M50 2q10 10 4 22h-8Q40 12 50 2zM34 8q12 4 12 18l-8 2Q30 18 34 8zM66 8q-12 4-12 18l8 2q8-10 4-20z" fill="#59b84a"/>` +
    '<path d="M50 18q38 4 38 42-2 36-38 36T12 60q0-38 38-42z" fill="url(#a)"/>' +
    '<path d="M12 54Q2 46 4 34q14 6 16 18zM88 54q10-8 8-20-14 6-16 18zM18 80Q6 80 2 70q12-2 20 4zM82 80q12 0 16-10-12-2-20 4z" fill="#8ed455"/>',
  lotusPod:
    `<defs>${shade('a', '#b9e67c', '#4f9a3b')}</defs><path d="M46 74h8v24h-8z" fill="#3f8f36"/>` +
    '<path d="M8 30q4 44 42 54 38-10 42-54z" fill="url(#a)"/><ellipse cx="50" cy="28" rx="43" ry="18" fill="#d8f29a"/>' +
    '<g fill="#5b8a2f"><ellipse cx="28" cy="28" rx="7" ry="4.5"/><ellipse cx="50" cy="20" rx="7" ry="4.5"/><ellipse cx="72" cy="28" rx="7" ry="4.5"/><ellipse cx="50" cy="36" rx="7" ry="4.5"/></g>',
  squash:
    `<defs>${shade('a', '#8fd15a', '#1f6b32')}</defs><path d="M46 4q10-4 12 4l-2 14H44z" fill="#8a6a2a"/>` +
    '<path d="M50 16c34-6 46 18 44 42S78 96 50 96 8 82 6 58 16 10 50 16z" fill="url(#a)"/>' +
    '<path d="M50 17v78M30 18q-14 34 0 74M70 18q14 34 0 74" stroke="#14532a" stroke-opacity=".45" stroke-width="4" fill="none"/>',
  reed:
    `<defs>${shade('a', '#fff2a8', '#e3a51f')}</defs><path d="M47 60h6v38h-6z" fill="#6f9a35"/><path d="M47 94Q24 88 16 66q22 6 31 28zM53 94q23-6 31-28-22 6-31 28z" fill="#8fbf45"/>` +
    '<path d="M50 0q8 6 12 14l10-2q2 10-2 18l12 4q-2 10-10 16l6 10q-12 10-28 8-16 2-28-8l6-10q-8-6-10-16l12-4q-4-8-2-18l10 2Q42 6 50 0z" fill="url(#a)"/>',
  bigMouth:
    `<defs>${shade('a', '#d58bff', '#6a2fb0')}</defs><path d="M46 80h8v18h-8z" fill="#3f8f36"/><path d="M48 96Q26 92 20 76q20 2 28 20zM52 96q22-4 28-20-20 2-28 20z" fill="#57b046"/>` +
    '<path d="M50 4c32 0 46 18 46 40S78 84 50 84 4 66 4 44 18 4 50 4z" fill="url(#a)"/>' +
    '<g fill="#f3d5ff" fill-opacity=".5"><circle cx="26" cy="18" r="5"/><circle cx="76" cy="20" r="4"/><circle cx="62" cy="12" r="3"/></g>' +
    '<path d="M12 48q38 14 76 0-2 28-38 28T12 48z" fill="#5a1030"/><path d="M14 49l8 12 8-8 8 12 8-10h8l8 10 8-12 8 8 8-12q-36 14-72 0z" fill="#fff"/><path d="M34 72q16-12 32 0-8 5-16 5t-16-5z" fill="#ff6d8a"/>',
  flame: `<defs>${shade('a', '#fff0a0', '#ff7a1a')}</defs><path d="M50 0c4 22 40 34 36 66C84 88 68 98 50 98S16 88 14 66C12 48 30 44 30 24c10 4 14 12 14 20C52 32 54 14 50 0z" fill="url(#a)"/>`,
  torch:
    `<defs>${shade('a', '#fff0a0', '#ff6a14')}<linearGradient id="b"><stop offset="0" stop-color="#c08a4e"/><stop offset="1" stop-color="#70431c"/></linearGradient></defs>` +
    '<path d="M50 0c3 14 30 22 28 44H22C20 30 34 26 34 12c7 3 10 8 10 13C50 18 52 9 50 0z" fill="url(#a)"/>' +
    '<path d="M18 40h64q4 6-2 12 2 20-4 44H24q-6-24-4-44-6-6-2-12z" fill="url(#b)"/><path d="M20 51h60" stroke="#5a3414" stroke-width="4"/>',
  walnut:
    `<defs>${shade('a', '#e8bd84', '#9a6432')}</defs><path d="M50 4q46 4 44 50-4 42-44 42T6 54Q4 8 50 4z" fill="url(#a)"/>` +
    '<g stroke="#8a5426" stroke-width="3.6" fill="none" stroke-linecap="round"><path d="M50 5q-5 12 0 22M22 20q4 10-4 16M78 20q-4 10 4 16M14 72q10-2 12 8M86 72q-10-2-12 8M44 94q6-4 12 0"/></g>',
  thorns:
    `<defs>${shade('a', '#b8d85a', '#4a7a22')}</defs><path d="M10 96Q2 60 4 26q12 18 16 34Q18 30 28 8q8 20 10 40Q42 18 54 2q8 22 6 46Q68 24 80 12q4 24-2 46 8-16 20-24-2 34-12 62z" fill="url(#a)"/>` +
    '<path d="M20 60l-12-4M38 48l-10-2M60 48l12-6M78 58l10 0M30 30l8-6M62 26l-8-4" stroke="#6b8a1e" stroke-width="4" stroke-linecap="round"/>',
  crayon:
    `<defs><linearGradient id="a"><stop offset="0" stop-color="#ffb45a"/><stop offset="1" stop-color="#ee6a1a"/></linearGradient></defs><path d="M40 18Q42 2 58 0q-4 8 0 18z" fill="#4fa83a"/><path d="M36 34q2-20 14-20t14 20z" fill="#e8322f"/>` +
    '<path d="M26 34h48v58q0 6-6 6H32q-6 0-6-6z" fill="url(#a)"/><path d="M26 42h48v7H26zM26 84h48v7H26z" fill="#a8400f"/>',
  bean: `<defs>${shade('a', '#cdeb8a', '#5f9a3a')}</defs><path d="M52 4c28 0 42 20 40 44s-20 48-46 48S8 78 12 60s18-14 18-28S34 4 52 4z" fill="url(#a)"/><path d="M28 22q8-10 20-10" stroke="#fff" stroke-opacity=".6" stroke-width="6" stroke-linecap="round" fill="none"/>`,
  iceLotus:
    `<defs>${shade('a', '#e6fbff', '#4fa8ee')}${shade('b', '#c4f0ff', '#2f78cf')}</defs><ellipse cx="50" cy="84" rx="46" ry="13" fill="#3fa870"/>` +
    '<g fill="url(#b)"><path d="M50 6q24 34 0 78Q26 40 50 6z"/><path d="M14 22q38 10 36 62Q8 66 14 22zM86 22Q48 32 50 84q42-18 36-62z"/></g><g fill="url(#a)"><path d="M2 50q34-8 48 36Q14 94 2 50zM98 50Q64 42 50 86q36 8 48-36z"/><path d="M50 34q30 24 0 54-30-30 0-54z"/></g>',
  crystal:
    `<defs><linearGradient id="a" x2="1" y2="1"><stop offset="0" stop-color="#f0c8ff"/><stop offset="1" stop-color="#8a3fe0"/></linearGradient></defs><path d="M48 20Q44 4 24 4q2 16 24 16zM52 20Q56 4 76 4q-2 16-24 16z" fill="#59b84a"/>` +
    '<path d="M50 14l34 26-8 40-26 16-26-16-8-40z" fill="url(#a)"/><path d="M50 14l14 28-14 54-14-54z" fill="#fff" fill-opacity=".28"/><path d="M16 40h68" stroke="#fff" stroke-opacity=".4" stroke-width="2"/>',
};
