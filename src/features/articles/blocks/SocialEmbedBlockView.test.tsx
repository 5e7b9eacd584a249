// @vitest-environment happy-dom
import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { EmbedsScope } from '@/features/embeds/EmbedsScope'
import { readEmbedDirectory } from '@/features/embeds/model/networks'
import { WebScope } from '@/features/web/WebScope'
import { ArticlesScope } from '../ArticlesScope'
import { SocialEmbedBlockView } from './SocialEmbedBlockView'

afterEach(cleanup)

test('a post that can’t be had is there in its words, also when its code comes as it stood in a script', () => {
  const text = String.raw`<blockquote class=\"twitter-tweet\"><p>Hola a todos<\/p>&mdash; Ana <a href=\"https:\/\/twitter.com\/ana\/status\/12\">8 mar<\/a><\/blockquote>`
  render(
    <EmbedsScope services={{ directory: () => readEmbedDirectory('') } as never}>
      <ArticlesScope services={{ openLink: () => {} } as never}>
        <WebScope services={{ links: {} } as never}>
          <SocialEmbedBlockView
            type="twitter"
            data={{ text }}
            article={{} as never}
            renderBlock={() => null}
          />
        </WebScope>
      </ArticlesScope>
    </EmbedsScope>,
  )
  expect(screen.getByText('Hola a todos')).toBeTruthy()
})
