// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { AccountScope, type AccountServices } from '../AccountScope'
import { LoginView } from './LoginView'

afterEach(cleanup)

test('what was found out about an address counts only as long as it stands there', async () => {
  let answer = (_: string) => {}
  const auth = {
    isLoading: false,
    clearError() {},
    checkEmailStatus: () =>
      new Promise<string>((resolve) => {
        answer = resolve
      }),
  }
  const services = {
    auth,
    analytics: { screenView() {}, preSignUp() {}, preLogin() {} },
    pages: { isCompleting: false },
    rememberedEmail: { value: '' },
    social: { offered: [] },
  }
  const push = vi.fn()
  render(
    <AccountScope services={services as unknown as AccountServices}>
      <RouterScope router={{ push, current: { key: '1' } } as never}>
        <PageScope entry={{ key: '1' } as never} isActive>
          <LoginView />
        </PageScope>
      </RouterScope>
    </AccountScope>,
  )
  const write = (value: string) => fireEvent.change(screen.getByLabelText('Email'), { target: { value } })
  const ask = () => fireEvent.click(screen.getByRole('button', { name: 'Continuar con email' }))
  write('ana@correo.co')
  ask()
  write('ana@correo.com')
  await act(async () => answer('notFound'))
  expect(push).not.toHaveBeenCalled()
  ask()
  await act(async () => answer('notFound'))
  expect(push).toHaveBeenCalledWith('/register', 'ana@correo.com')
})
