/*
 * Checks that the game's client doesn't follow a redirect, which would carry a call and its token
 * to another host. Two listeners on this machine play the server and the other address. The first
 * answers with a 302 that names the second, and the error code and the second listener's empty
 * queue show the outcome.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading.Tasks;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class RedirectTests : NetworkTest
{
    [Fact]
    public async Task A_call_is_not_sent_on_to_another_address()
    {
        // Port 0 lets the system pick a free port, so LocalEndpoint is usable only after Start.
        using var elsewhere = new TcpListener(IPAddress.Loopback, 0);
        using var server = new TcpListener(IPAddress.Loopback, 0);
        elsewhere.Start();
        server.Start();
        var host = "http://" + server.LocalEndpoint;
        Credentials.Use(new Credential(host, host, host) { CertificatePins = [] });
        Communicator.SetToken("secret");

        var answering = Answer(server, $"HTTP/1.1 302 Found\r\nLocation: http://{elsewhere.LocalEndpoint}/\r\nContent-Length: 0\r\n\r\n");
        Wait(NetworkManager.Request(new SchoolMasterApi(), onError: error => Player.Seen.Add($"{error.Code}")));
        await answering;
        Assert.Contains("302", Player.Seen);
        Assert.False(elsewhere.Pending());
    }

    static async Task Answer(TcpListener server, string reply)
    {
        using var client = await server.AcceptTcpClientAsync();
        // Waits for the first bytes of the request before replying; their content doesn't matter.
        await client.GetStream().ReadAtLeastAsync(new byte[4096], 1);
        await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes(reply));
    }
}
