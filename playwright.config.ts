import { defineConfig } from '@playwright/test';
const port = Number(process.env.E2E_PORT ?? 8082);
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  reporter: 'list',
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    launchOptions: {
      executablePath: '/usr/bin/chromium',
      args: [
        '--no-sandbox',
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
  },
  webServer: {
    command: `npx expo serve dist --port ${port}`,
    port,
    reuseExistingServer: false,
    stdout: 'pipe',
  },
});
