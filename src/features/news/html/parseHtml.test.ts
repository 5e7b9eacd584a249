import { describe, expect, it } from 'vitest'
import { type HtmlBlock, parseHtml, plainTextOf, type TableCell } from './parseHtml'

/** Blocks in shorthand: styles before a colon, links in brackets. */
function sketch(blocks: readonly HtmlBlock[]): unknown[] {
  return blocks.map((block) => {
    if (block.kind === 'quote') return { quote: sketch(block.blocks) }
    if (block.kind === 'table') {
      const cell = ({ isHead, span, blocks }: TableCell) =>
        [isHead && '#', span > 1 && `${span}×`, sketch(blocks).join('|')].filter(Boolean).join('')
      return { table: block.rows.map((row) => row.map(cell)), caption: sketch(block.caption) }
    }
    if (block.kind === 'list')
      return { [block.ordered ? `ol${block.start ?? ''}` : 'ul']: block.items.map(sketch) }
    const text = block.runs.map(({ text, bold, italic, underline, struck, raised, href }) => {
      const marks = [bold && 'b', italic && 'i', underline && 'u', struck && 's', raised]
        .filter(Boolean)
        .join(' ')
      const words = marks ? `${marks}(${text})` : text
      return href ? `[${words}](${href})` : words
    })
    return (block.heading ? `h${block.heading} ` : '') + text.join('')
  })
}

describe('parseHtml', () => {
  it.each([
    ['plain text', 'Sin marcas', ['Sin marcas']],
    ['white space as in print', '<p>\n  Uno\n <b> dos</b> tres </p>', ['Uno b(dos) tres']],
    ['paragraphs and breaks', '<p>Uno<br/>dos</p><p></p>tres<br>', ['Uno\ndos', 'tres']],
    ['nested and crossed marks', '<b>a<i>b</b>c</i>d', ['b(a)b i(b)i(c)d']],
    [
      'entities, decoded once',
      '&iquest;A&ntilde;o &amp;lt; 5&nbsp;%? &#8212; &#x20AC; &nada;',
      ['¿Año &lt; 5\u00a0%? — € &nada;'],
    ],
    ['links', 'Vea <a class="x" href="/politica?a=1&amp;b=2">esto</a>.', ['Vea [esto](/politica?a=1&b=2).']],
    [
      'script addresses lose the link, not the words',
      '<a href=" java\nscript:alert(1)">clic</a> <a href=\'data:x\'>y</a> <a href="java&#1;script:x">z</a>',
      ['clic y z'],
    ],
    ['scripts and comments vanish', 'a<script>alert("<b>")</script><!-- <p>b</p> -->c', ['ac']],
    ['unknown tags leave their text', '<font color="red">rojo</font><span title="a > b">!</span>', ['rojo!']],
    ['boxes', 'Uno<aside>Dos</aside>Tres<footer>Cuatro</footer>', ['Uno', 'Dos', 'Tres', 'Cuatro']],
    ['terms and lines', '<dl><dt>Edad</dt><dd>34</dd></dl>Uno<hr>dos', ['Edad', '34', 'Uno', 'dos']],
    ['headings', '<h2>Título</h2>Texto<h6>Fin</h6>', ['h2 Título', 'Texto', 'h4 Fin']],
    ['quotes', '<blockquote><p>A</p><p>B</p></blockquote>C', [{ quote: ['A', 'B'] }, 'C']],
    [
      'lists in lists',
      '<ul><li>A<ol><li>B</li></ol></li><li>C</ul>D',
      [{ ul: [['A', { ol: [['B']] }], ['C']] }, 'D'],
    ],
    [
      'lists between items',
      '<ul><li>A</li><ul><li>B</li></ul><li>C</li></ul>',
      [{ ul: [['A', { ul: [['B']] }], ['C']] }],
    ],
    ['signs of no width', '<p>Uno\u200b</p><p>&#8203;</p><p>\u200c</p>', ['Uno']],
    ['translated into Persian', 'می\u200cشود', ['می\u200cشود']],
    ['empty rows', '<table><tr><td>&nbsp;</td></tr></table>Uno', ['Uno']],
    ['unclosed items', '<ol><li>A<li>B</ol>', [{ ol: [['A'], ['B']] }]],
    ['a list that goes on after a picture', '<ol start="3"><li>A</ol>', [{ ol3: [['A']] }]],
    ['stray closing tags', '</ul></li></b>A</blockquote>', ['A']],
    ['a lone bracket', '3 < 5 y 7 > 2', ['3 < 5 y 7 > 2']],
    ['former prices', 'Antes <s>$ 90.000</s>, hoy $ 60.000', ['Antes s($ 90.000), hoy $ 60.000']],
    ['powers', 'CO<sub>2</sub> y m<sup>2</sup>', ['COsub(2) y msup(2)']],
    [
      'tables, closed or not',
      'A<table><caption>Agua</caption><tr><th>Uso<th>Litros</tr><tr><td colspan="2"><b>48</b></table>B',
      ['A', { table: [['#Uso', '#Litros'], ['2×b(48)']], caption: ['Agua'] }, 'B'],
    ],
    ['a quote that is never closed', '<a href="/x>uno</a> dos <b>tres</b>', ['uno dos b(tres)']],
    ['tags that never end', 'uno <a <b <!-- dos', ['uno <a <b <!-- dos']],
    ['scripts that never end', 'uno<script>alert(1)', ['uno']],
    ['what only machines read', '<!doctype html><?xml version="1"?>uno', ['uno']],
    ['nothing', '<p>&nbsp;</p>', []],
  ])('%s', (_, html, expected) => {
    expect(sketch(parseHtml(html))).toEqual(expected)
  })

  it.each([
    ['tags that never end', '<a '],
    ['quotes that never end', '<a "'],
    ['remarks that never end', '<!-- '],
    ['scripts that never end', '<iframe>'],
    ['quotes in quotes', '<blockquote>'],
    ['tables in tables', '<table><tr><td>'],
    ['blanks', '      '],
    ['links without an end', '<a href="/a">a'],
    ['closing tags', '</li>'],
  ])('reads 80 kB of %s without stopping to think', (_, piece) => {
    const html = piece.repeat(80_000 / piece.length)
    const start = performance.now()
    parseHtml(html)
    expect(performance.now() - start).toBeLessThan(1500)
  })

  it('keeps every word, however deep it lies', () => {
    expect(plainTextOf(`${'<blockquote>'.repeat(600)}uno${'</blockquote>'.repeat(600)} dos`)).toBe('uno dos')
  })

  it('gives the words alone', () => {
    expect(plainTextOf('<p>Uno <b>dos</b></p><ul><li>tres</li></ul>')).toBe('Uno dos tres')
  })
})
