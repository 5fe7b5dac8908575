/*
 * Resolves a host and tries its addresses in order until a socket connects, which the caller then
 * owns.
 */
using System;
using System.Net;
using System.Net.Sockets;

namespace Sunderbow.Tqx;

static class HostConnector
{
    /// <summary>Connects to the first address of a host that takes it. This can wait long.</summary>
    public static Socket Connect(string host, int port, SocketType type, ProtocolType protocol)
    {
        // The last failure is the one reported; NotConnected means that no address was tried.
        Exception? last = null;
        foreach (var address in Dns.GetHostAddresses(host))
        {
            if (address.IsIPv6LinkLocal || address.IsIPv6Multicast || address.IsIPv6SiteLocal)
                continue;

            Socket? socket = null;
            try
            {
                socket = new Socket(address.AddressFamily, type, protocol);
                // For UDP this exchanges nothing with the host and just fixes the remote address,
                // so a dead host goes unnoticed here.
                socket.Connect(address, port);
                return socket;
            }
            catch (SocketException exception)
            {
                last = exception;
                socket?.Dispose();
            }
        }
        throw last ?? new SocketException((int)SocketError.NotConnected);
    }
}
