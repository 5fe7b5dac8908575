using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The file of a chat.</summary>
public sealed class TalkFile : IDisposable
{
    readonly AssetHolder<TextAsset> asset = new();

    /// <summary>Empty until it has been loaded, or if it couldn't be.</summary>
    public string Text => asset.HasAsset ? asset.Asset!.Text : "";

    public AssetBundleLoading Load(int messageId) => asset.Load(AssetPath.ChatTalk.Of(messageId));

    public void Dispose() => asset.Release();
}
