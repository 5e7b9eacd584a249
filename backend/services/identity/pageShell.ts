import { escapeHtml, faces } from '../../server/layout'

const style = `${faces}
:root{color-scheme:light dark;--ink:#000;--soft:#535353;--line:#cdd5db;--ground:#eef2f5;--card:#fff;--field:#fff;--blue:#0b5891;--on-blue:#fff;--bad:#b3261e;--bad-ground:#fdecea;--shade:0 1px 2px #0b26391a,0 12px 32px #0b263914}
@media(prefers-color-scheme:dark){:root{--ink:#fff;--soft:#bbb;--line:#5f5f5f;--ground:#242424;--card:#363636;--field:#2a2a2a;--blue:#52bff7;--on-blue:#06283e;--bad:#ffb4ab;--bad-ground:#41201d;--shade:none}}
*{box-sizing:border-box}html{-webkit-text-size-adjust:100%}
body{margin:0;min-height:100vh;min-height:100dvh;display:flex;flex-direction:column;background:var(--card);color:var(--ink);font:1.0625rem/1.5 IBMPlexSans,system-ui,sans-serif}
main{width:100%;max-width:440px;margin:0 auto;padding:28px 24px 40px;background:var(--card)}
.logo{display:block;font:700 1.75rem/1 PublicoHeadline,Georgia,serif;letter-spacing:-.01em;color:var(--blue);text-decoration:none;margin-bottom:32px}
h1{font:700 1.75rem/1.18 PublicoHeadline,Georgia,serif;letter-spacing:-.01em;margin:0 0 8px;text-wrap:balance}
p{margin:0 0 20px;color:var(--soft);overflow-wrap:anywhere}p b{color:var(--ink)}
form{display:grid;gap:18px;margin:24px 0 20px}
label{display:grid;gap:6px;font-size:.9375rem;font-weight:600}
input{font:inherit;font-size:1.0625rem;font-weight:400;color:inherit;background:var(--field);border:1px solid var(--line);border-radius:10px;padding:12px 14px;min-height:50px;width:100%;min-width:0}
input:hover{border-color:var(--soft)}input:focus{border-color:var(--blue);outline:2px solid var(--blue);outline-offset:-1px}
.secret{position:relative}.secret input{padding-right:92px}
.secret button{position:absolute;inset:1px 1px 1px auto;width:auto;min-height:0;padding:0 14px;background:none;color:var(--blue);font-size:.9375rem}
button,.button{font:inherit;font-weight:600;color:var(--on-blue);background:var(--blue);border:0;border-radius:10px;padding:13px 20px;min-height:50px;width:100%;text-align:center;text-decoration:none;display:block;cursor:pointer}
button:active,.button:active{opacity:.85}button.quiet,.button.quiet{background:none;color:var(--blue);box-shadow:inset 0 0 0 1px var(--line)}
a{color:var(--blue);text-underline-offset:3px}.links{text-align:center;margin:0}.links a{display:inline-block;padding:10px}
.problem{color:var(--bad);background:var(--bad-ground);border-radius:10px;padding:12px 14px;margin:20px 0 0;font-size:.9375rem;font-weight:600}
.people{display:grid;gap:10px}.people button{display:flex;gap:14px;align-items:center;text-align:left;background:none;color:inherit;box-shadow:inset 0 0 0 1px var(--line);font-weight:600;padding:12px 14px}
.people span{overflow-wrap:anywhere}.people small{display:block;color:var(--soft);font-weight:400;font-size:.875rem}
.people i{flex:none;display:grid;place-items:center;width:40px;height:40px;border-radius:50%;background:var(--blue);color:var(--on-blue);font:700 1.125rem PublicoHeadline,Georgia,serif}
:focus-visible{outline:3px solid #f2b33d;outline-offset:2px}
@media(min-width:560px){body{background:var(--ground);justify-content:center}main{border-radius:18px;box-shadow:var(--shade);padding:44px 48px 40px;margin:40px auto}}
`

/** One question at a time, in the middle of the screen: what all pages about signing in look like. */
export function accountPage(title: string, body: string, script = ''): string {
  return `<!doctype html><html lang="es-CO"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><meta name="referrer" content="no-referrer"><link rel="icon" href="data:,"><title>${escapeHtml(title)} | Kovarelo</title><style>${style.trim().replace(/\n/g, '')}</style></head><body><main><a class="logo" href="/">Kovarelo</a><h1>${escapeHtml(title)}</h1>${body}</main>${script && `<script>${script}</script>`}</body></html>`
}
