/*
 * Stores a material as its keywords, a reference to its shader and its values, in that order.
 * Reading takes the keywords at once, while the function it returns goes on from the same reader
 * for the rest.
 */
using System;

namespace Engine;

sealed class MaterialCodec : AssetCodec<Material>
{
    protected override void Write(Material asset, StoreWriter to)
    {
        to.WriteText(asset.KeywordText);
        to.WriteReference(asset.Shader);
        asset.Values.Write(to);
    }

    protected override Func<Material> Read(StoreReader from)
    {
        var keywords = from.ReadText();
        return () =>
        {
            var material = new Material(from.ReadReference<Shader>() ?? Shaders.Flat);
            // An empty text would otherwise yield one empty keyword.
            foreach (var keyword in keywords.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                material.Switch(keyword, true);
            material.Values.Read(from);
            return material;
        };
    }
}
