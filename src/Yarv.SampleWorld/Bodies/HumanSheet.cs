using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// The common sheet of all people: each piece has the same place on everybody's, with room for the largest. Clothes come as pictures of
/// their own, which the game puts together on a second sheet of the same plan.
/// </summary>
static class HumanSheet
{
    const int Size = 1024;

    static readonly string[] Hats = ["beret", "yellow_hat", "paper_helmet", "flower_crown"];

    static readonly Outfit[] Outfits = [Outfit.Uniform, Outfit.UniformTrousers, Outfit.Hoodie, Outfit.Apron, Outfit.BoxArmour, Outfit.Coat];

    public static SheetPlan Plan { get; } = Arrange();

    /// <summary>What the game may paint over for each kind of clothes.</summary>
    public static EquipClearRect Regions { get; } = new()
    {
        Heads = RegionsOf(EquipArmorTextureType.Head), Tops = RegionsOf(EquipArmorTextureType.Top),
        Bottoms = RegionsOf(EquipArmorTextureType.Bottom), Legs = RegionsOf(EquipArmorTextureType.Leg),
    };

    /// <summary>The picture of a person in clothes of their own.</summary>
    public static Texture Paint(Look look, int reduction = 1) =>
        FigureSheet.Paint(look.Name, Plan, HumanPuppet.Build(look, isSide: true).Parts, reduction);

    /// <summary>One of the pictures that clothes come as.</summary>
    /// <param name="wearer">Only the clothes are drawn.</param>
    public static Texture PaintClothes(Look wearer, EquipArmorTextureType type)
    {
        var parts = HumanPuppet.Build(wearer, isSide: true).Parts.Where(part => TypeOf(part.Name) == type).ToArray();
        var (whole, place) = (FigureSheet.Paint("clothes", Plan, parts, fills: PlacesOf(type)), PlaceOf(type));
        var pixels = new Color32[place.Width * place.Height];
        for (var y = 0; y < place.Height; y++)
            for (var x = 0; x < Math.Min(place.Width, Size - place.Left); x++)
                pixels[y * place.Width + x] = whole.Pixels[(Size - place.Bottom + y) * Size + place.Left + x];
        return new Texture("clothes", place.Width, place.Height, pixels);
    }

    static SheetPlan Arrange()
    {
        var people = Cast.All
            .Concat(Outfits.Select(outfit => Cast.Hinata with { Outfit = outfit }))
            .Concat(Hats.Select(hat => Cast.Hinata with { Hat = hat }));
        var pieces = people.SelectMany(look => HumanPuppet.Build(look, isSide: true).Parts)
            .GroupBy(part => part.Name, part => FigureSheet.AreaOf(part))
            .Select(areas => (Name: areas.Key, Area: areas.Aggregate(SKRect.Union), Place: PlaceOf(TypeOf(areas.Key))));
        var plan = new SheetPlan(Size, Size);
        var fewestPlacesFirst = pieces.OrderBy(piece => piece.Place.Width * piece.Place.Height).ThenByDescending(piece => piece.Area.Height);
        foreach (var (name, area, place) in fewestPlacesFirst)
            plan.Add(name, area, place);
        return plan;
    }

    static EquipArmorTextureType TypeOf(string piece) => piece.Split('_')[0] switch
    {
        "hat" => EquipArmorTextureType.Head,
        "top" => EquipArmorTextureType.Top,
        "bottom" => EquipArmorTextureType.Bottom,
        "shoes" => EquipArmorTextureType.Leg,
        _ => EquipArmorTextureType.None,
    };

    static SKRectI PlaceOf(EquipArmorTextureType type)
    {
        if (type == EquipArmorTextureType.None)
            return new(0, 0, Size, Size);
        var place = ArmorAtlas.PlaceOf(BaseCharacters.Human, type, isTalk: false);
        return SKRectI.Create((int)place.X, (int)place.Y, (int)place.Width, (int)place.Height);
    }

    static IEnumerable<SKRectI> PlacesOf(EquipArmorTextureType type) => Plan.Names.Where(name => TypeOf(name) == type).Select(Plan.Place);

    static Rect[] RegionsOf(EquipArmorTextureType type) =>
        [.. PlacesOf(type).Select(place => new Rect(Share(place.Left), Share(place.Top), Share(place.Width), Share(place.Height)))];

    static float Share(int pixels) => pixels / (float)Size;
}
