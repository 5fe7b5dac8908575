using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Turns one kind of asset into bytes and back. Derive from <see cref="AssetCodec{T}"/>.</summary>
public abstract class AssetCodec
{
    static readonly List<AssetCodec> Known = 
    [
        new TemplateCodec(),
        new DataCodec(),
        new TextureCodec(),
        new SpriteCodec(),
        new ShaderCodec(),
        new MaterialCodec(),
        new MeshCodec(),
    ];

    private protected AssetCodec()
    {
    }

    internal abstract Type Type { get; }

    /// <summary>Makes a kind of asset known; once, before the first load.</summary>
    public static void Register(AssetCodec codec)
    {
        if (!Known.Exists(c => c.Type == codec.Type))
            Known.Add(codec);
    }

    /// <summary>Later ones go first, so that a class may have its own codec beside that of its base.</summary>
    internal static AssetCodec For(Type type) =>
        Known.FindLast(c => type.IsAssignableTo(c.Type)) ?? throw new NotSupportedException($"There is no codec for assets of type {type.Name}.");

    internal abstract void WriteAsset(EngineObject asset, StoreWriter to);

    /// <summary>Runs on a worker.</summary>
    internal abstract DecodedAsset Decode(StoreReader from);
}
