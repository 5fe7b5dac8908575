/*
 * Makes one invisible equipment row for each InvisibleFashion value, so a new enum member brings
 * its own row.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Pieces that hide what is worn in their place. Nothing else has these ids.</summary>
static class InvisiblePieces
{
    /// <summary>
    /// Lies outside the texture numbers that Clothes gives out, which start at 1.
    /// </summary>
    const int NoTexture = -1;

    public static IEnumerable<MasterEquipment> Rows => Enum.GetValues<InvisibleFashion>().Select(piece =>
    {
        // The enum value itself is the item id, and the kind follows from it.
        var (id, kind) = (piece.ToInt(), ItemIds.Kind(piece.ToInt()));
        // Kinds below Head are weapons, and their last two digits are the weapon type; others get
        // 0.
        return new MasterEquipment
        {
            Id = id,
            Name = "とうめい",
            Desc = "身につけていないように見える。",
            Category = ItemIds.Category(id),
            Type = kind,
            TextureBaseId = NoTexture,
            IconId = id,
            BaseParams = new BaseParam(),
            Head = kind == ItemSubCategory.Head,
            WeaponType = kind < ItemSubCategory.Head ? (int)kind % 100 : 0,
            GetRoute = "はじめから持っている",
        };
    });
}
