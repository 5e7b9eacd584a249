/** Greys are see-through, so that the debate suits a light page and a dark one. */
export const styles = `
.debate{font:1rem/1.5 IBMPlexSans,system-ui,sans-serif;overflow-wrap:anywhere}
.debate *{box-sizing:border-box}.debate h3{font:700 1.25rem/1.2 PublicoHeadline,Georgia,serif;margin:0}
.debate .head{display:flex;justify-content:space-between;align-items:center;margin-bottom:12px}
.debate button,.debate .actions a{font:600 .875rem/1 IBMPlexSans,system-ui,sans-serif;color:inherit;background:none;border:0;padding:15px 0;min-height:44px;border-radius:4px;cursor:pointer;opacity:.72;text-decoration:none}
.debate button:disabled{cursor:default}.debate button.on{opacity:1;color:#1d84c4}.debate button.sure{opacity:1;color:#d0402f}
.debate textarea{display:block;width:100%;font:inherit;color:inherit;background:#8881;border:1px solid #8887;border-radius:10px;padding:12px;resize:none;field-sizing:content;min-height:4lh}
.debate ::placeholder{color:inherit;opacity:.6}.debate form{margin:0 0 8px;text-align:right}
.debate button.send{background:#0b5891;color:#fff;opacity:1;border-radius:8px;padding:0 20px;margin-top:8px}.debate button.send:disabled{opacity:.45}
.debate .invitation{display:flex;flex-wrap:wrap;align-items:center;justify-content:space-between;gap:8px 16px;margin:0 0 14px;padding:12px 12px 12px 16px;background:#8881;border-radius:10px}.debate a.send{font-weight:600;font-size:.875rem;text-decoration:none;background:#0b5891;color:#fff;border-radius:8px;padding:12px 20px;min-height:44px}
.debate article{border-top:1px solid #8884;padding:14px 0 2px}.debate article p{margin:6px 0 0;white-space:pre-line}
.debate article header{display:flex;align-items:center;gap:10px}
.debate i{flex:none;width:32px;height:32px;border-radius:50%;display:grid;place-items:center;background:#0b5891;color:#fff;font:700 .9375rem PublicoHeadline,Georgia,serif}
.debate .author{font-weight:600;color:inherit;text-decoration:none}.debate time,.debate .quiet{opacity:.66;font-size:.875rem}
.debate .actions{display:flex;flex-wrap:wrap;gap:0 20px}.debate .share{margin:0 0 10px;padding:0 16px;background:#8881;border-radius:10px}
.debate .answers{margin-left:16px;padding-left:16px;border-left:2px solid #8884}.debate .answers article:first-child{border-top:0;padding-top:4px}
.debate .problem{background:#d0402f22;border-radius:8px;padding:10px 12px;margin:0 0 10px}
.debate footer{border-top:1px solid #8884;padding-top:4px;display:flex;flex-wrap:wrap;gap:0 18px;font-size:.8125rem;line-height:1.25}.debate footer a{color:inherit;opacity:.66;padding:8px 0}
.debate :focus-visible{outline:3px solid #f2b33d;outline-offset:-2px}
`
