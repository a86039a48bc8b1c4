import { existsSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { parseArgs } from 'node:util';
import { startServer } from './web/server';

// tsx backend/server.ts            the app from its sources, with fast refresh
// tsx backend/server.ts --phone    the same for a phone on this network
// tsx backend/server.ts dist/web   an export of the app
const { values, positionals } = parseArgs({
  options: { phone: { type: 'boolean' } },
  allowPositionals: true,
});
const [staticDir] = positionals;
const port = Number(process.env.PORT ?? 8080);

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

/** Only a private address is chosen unasked: the sample accounts don't belong on the internet. */
const networkAddress = () =>
  process.env.ADDRESS ??
  Object.values(networkInterfaces())
    .flatMap((addresses = []) => addresses.map(({ address }) => address))
    .find((address) => /^(10|192\.168|172\.(1[6-9]|2\d|3[01]))\./.test(address)) ??
  stop('This machine is on no local network: connect it, or name its address with ADDRESS=….');

if (staticDir && !existsSync(`${staticDir}/index.html`)) {
  stop(`There is no exported app in ${staticDir}: run "npm run build" first.`);
}
startServer({ port, staticDir, address: values.phone ? networkAddress() : undefined }).then(
  ({ url }) => {
    console.log(`Open ${url}`);
    if (values.phone) console.log(`On the phone, open ${url.replace('http', 'exp')} in Expo Go`);
  },
  (error) =>
    stop(
      error.code === 'EADDRINUSE'
        ? `Port ${error.port} is in use: stop the program that uses it, or choose another one with PORT=8090.`
        : String(error),
    ),
);
