using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using Dravik;
using Yarv.Network;
using Yarv.Networking;

namespace Yarv.Tests;

/// <summary>A game that gets its content from the real servers, and a player who is asked when that fails.</summary>
public abstract class ContentTest(ContentServers servers) : NetworkTest, IClassFixture<ContentServers>, IAsyncLifetime
{
    protected ContentServers Servers => servers;

    protected List<string> Questions { get; } = [];

    /// <summary>What the player does before he says yes.</summary>
    protected Action? Repair { get; set; }

    public async ValueTask InitializeAsync()
    {
        await servers.Restart();
        var running = servers.Running;
        Credentials.Use(new Credential(running.Host, running.Host, running.Host)
        {
            CertificatePins = running.Address.CertificatePins,
            Root = running.RootCertificate,
        });
        Cipher.UseKeys(running.Address.TablePublicKey, running.Address.TableCipherKey);
        AssetManager.RetryDialog = (message, onRetry, onCancel) =>
        {
            Questions.Add(message.Split('\n')[0]);
            Repair?.Invoke();
            World.Post(Repair is null ? onCancel : onRetry);
        };
        StartGame();
    }

    public async ValueTask DisposeAsync()
    {
        AssetManager.RetryDialog = null;
        Dispose();
        await servers.Stop();
    }

    /// <summary>A first start, or one after the program was killed.</summary>
    protected void StartGame()
    {
        RestartGame();
        MasterDataManager.CreateObject();
        AssetManager.InitializeAssetManager();
    }
}
