import { sockets } from '../../phones/native/networking.ts';
import { emit } from '../../phones/native/runtime.ts';
import { every } from './time.ts';

// Sends heartbeats by the phone's clock. Those of the service would come too late.

let socket: number | undefined;
const { connect } = sockets;
sockets.connect = (url, protocols, options, id) => {
  socket = id;
  connect(url, protocols, options, id);
};

const data = JSON.stringify({ type: 'PING', data: {} });
every(() => socket !== undefined && emit('websocketMessage', { id: socket, type: 'text', data }), 10_000);
