using System;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A row of the player's emblems. Some of its places may be empty.</summary>
public sealed class EmblemListItem : Component
{
    [Stored] public EmblemIcon[] Emblems = [];

    /// <summary>The mark of the one that is worn, for each place.</summary>
    [Stored] public SceneObject[] EquipIcons = [];

    public void Setup(int row, IReadOnlyList<UserEmblem> all, Action<UserEmblem> onClick)
    {
        for (var i = 0; i < Emblems.Length; i++)
        {
            var own = row * Emblems.Length + i < all.Count ? all[row * Emblems.Length + i] : null;
            Emblems[i].Setup(own?.Emblem, own is null ? null : () => onClick(own));
            EquipIcons[i].Active = own is { IsEquip: true };
        }
    }
}
