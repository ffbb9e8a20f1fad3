import { createHash } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import certificate from '@vitejs/plugin-basic-ssl';
import { build, type PreviewServer, preview } from 'vite';

/** A page that shares its process with no other may look at a finer clock. */
const ALONE = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };

/** Some hosts let a page load only its own files, and run and style nothing but them and what its own text holds. */
function strictPolicy(page: string): string {
  const hashes = Array.from(page.matchAll(/<(script|style)>(.*?)<\/\1>/gs), ([, , text]) => {
    return `'sha256-${createHash('sha256').update(text).digest('base64')}'`;
  });
  const own = `'self' ${hashes.join(' ')}`;
  return `default-src 'self'; img-src 'self' data: blob:; script-src ${own}; style-src ${own}`;
}

/** The game as a site of its own, built from the files as they are now. */
export class Site {
  private constructor(
    private readonly server: PreviewServer,
    private readonly remove: () => void,
  ) {}

  static async open(): Promise<Site> {
    const folder = mkdtempSync(path.join(tmpdir(), 'cinnabar-night-'));
    const remove = () => rmSync(folder, { recursive: true, force: true });
    // Also when a build fails, or nobody closes it.
    process.once('exit', remove);
    const files = { outDir: folder, emptyOutDir: true };
    await build({ mode: 'test', logLevel: 'warn', build: files });
    const policy = strictPolicy(readFileSync(path.join(folder, 'index.html'), 'utf8'));
    // Players find it in whatever folder its host keeps it; files come compressed and side by side, for which there must be a certificate.
    const server = await preview({
      base: '/any/folder/',
      build: files,
      preview: { port: 0, host: '127.0.0.1', headers: { ...ALONE, 'Content-Security-Policy': policy } },
      plugins: [certificate()],
      logLevel: 'warn',
    });
    return new Site(server, remove);
  }

  get address(): string {
    return `https://127.0.0.1:${(this.server.httpServer.address() as AddressInfo).port}/any/folder/`;
  }

  async close(): Promise<void> {
    await this.server.close();
    this.remove();
  }
}
