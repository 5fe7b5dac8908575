using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>The rarest capsule shows all characters that the player can win, one after the other.</summary>
sealed class CapsuleFaces
{
    const double ShowTime = 0.1;

    readonly List<AssetHolder<Texture>> holders = new(13);
    readonly List<Texture> loaded = new(13);
    double nextChange;
    int index;

    /// <summary>Faces join in as they arrive.</summary>
    public void Load(IEnumerable<int> characterIds)
    {
        Release();
        foreach (var id in characterIds)
        {
            if (MasterDataManager.I.MasterDataPlayerCharas.Get(id) is not { } character
                || MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId) is not { } looks)
                continue;
            var holder = new AssetHolder<Texture>();
            holders.Add(holder);
            holder.Load(AssetPath.Capsule.FaceOf(looks), loaded.Add);
        }
    }

    /// <summary>The next face, when it is time for it.</summary>
    public Texture? Next()
    {
        if (loaded.Count == 0 || Clock.Time < nextChange)
            return null;
        nextChange = Clock.Time + ShowTime;
        return loaded[index++ % loaded.Count];
    }

    public void Release()
    {
        foreach (var holder in holders)
            holder.Release();
        holders.Clear();
        loaded.Clear();
        index = 0;
    }
}
