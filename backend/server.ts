import { existsSync } from 'node:fs';
import { startServer } from './web/server';

// tsx backend/server.ts         the app from its sources, refreshed as they change
// tsx backend/server.ts dist    a finished export of the app
const [staticDir] = process.argv.slice(2);
const port = Number(process.env.PORT ?? 8080);

function stop(message: string) {
  console.error(message);
  process.exit(1);
}

if (staticDir && !existsSync(`${staticDir}/index.html`)) {
  stop(`There is no finished app in ${staticDir}: make it with "npm run build".`);
}
startServer({ port, staticDir }).then(
  ({ url }) => console.log(`Open ${url}`),
  (error) =>
    stop(
      error.code === 'EADDRINUSE'
        ? `Port ${error.port} is taken: end the program that uses it, or choose another one with PORT=8090.`
        : String(error),
    ),
);
