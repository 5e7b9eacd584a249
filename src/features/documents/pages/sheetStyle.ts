/** Everything on a sheet grows with `--zoom`, so that zooming moves nothing against the rest. */
export const sheetStyle = `
.sheets{box-sizing:border-box;width:max-content;min-width:100%;padding:calc(8px*var(--zoom)) calc(8px*var(--zoom)) 96px}
.sheet{position:relative;box-sizing:border-box;width:calc(var(--fit)*var(--zoom)*1px);margin:0 auto calc(10px*var(--zoom));background:#fff;box-shadow:0 1px 3px #0004;overflow:clip;--total-scale-factor:calc(var(--fit)*var(--zoom)/var(--width));--scale-round-x:1px;--scale-round-y:1px}
.sheet canvas{display:block;width:100%;height:100%}
.sheet a{position:absolute;z-index:2;border-radius:2px}.sheet a:hover{background:#0b589122}
.words{position:absolute;inset:0;overflow:clip;line-height:1;text-align:initial;text-size-adjust:none;-webkit-text-size-adjust:none;transform-origin:0 0;forced-color-adjust:none;--min-font-size:1;--text-scale-factor:calc(var(--total-scale-factor)*var(--min-font-size));--min-font-size-inv:calc(1/var(--min-font-size))}
.words :is(span,br){color:transparent;position:absolute;white-space:pre;cursor:text;transform-origin:0 0;user-select:text;-webkit-user-select:text}
.words>:not(.markedContent),.words .markedContent span:not(.markedContent){--font-height:0;--scale-x:1;--rotate:0deg;font-size:calc(var(--text-scale-factor)*var(--font-height));transform:rotate(var(--rotate)) scaleX(var(--scale-x)) scale(var(--min-font-size-inv))}
.words .markedContent{display:contents}.words ::selection{background:#0b589155}
`
