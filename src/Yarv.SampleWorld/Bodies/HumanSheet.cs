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
sealed class HumanSheet
{
    /// <summary>Places of clothes are given for this size.</summary>
    const int BaseSize = 1024;

    static readonly string[] Hats = ["beret", "yellow_hat", "paper_helmet", "flower_crown"];

    static readonly Outfit[] Outfits = [Outfit.Uniform, Outfit.UniformTrousers, Outfit.Hoodie, Outfit.Apron, Outfit.BoxArmour, Outfit.Coat];

    readonly bool isTalk;

    HumanSheet(bool isTalk, int size)
    {
        this.isTalk = isTalk;
        Plan = new SheetPlan(size, size) { Scale = 1.5f * size / BaseSize };
        Arrange();
        Regions = new EquipClearRect
        {
            Heads = RegionsOf(EquipArmorTextureType.Head), Tops = RegionsOf(EquipArmorTextureType.Top),
            Bottoms = RegionsOf(EquipArmorTextureType.Bottom), Legs = RegionsOf(EquipArmorTextureType.Leg),
        };
    }

    /// <summary>Seen from the side.</summary>
    public static HumanSheet Field { get; } = new(isTalk: false, BaseSize);

    /// <summary>Seen from the front and from near. The features of the face are on <see cref="FaceSheet"/>.</summary>
    public static HumanSheet Talk { get; } = new(isTalk: true, BaseSize * 3 / 2);

    public SheetPlan Plan { get; }

    /// <summary>What the game may paint over for each kind of clothes.</summary>
    public EquipClearRect Regions { get; }

    /// <summary>The picture of a person in clothes of their own.</summary>
    public Texture Paint(Look look, int reduction = 1) =>
        FigureSheet.Paint(look.Name, Plan, PartsOf(look), reduction);

    /// <summary>One of the pictures that clothes come as.</summary>
    /// <param name="wearer">Only the clothes are drawn.</param>
    public Texture PaintClothes(Look wearer, EquipArmorTextureType type)
    {
        var parts = PartsOf(wearer).Where(part => TypeOf(part.Name) == type).ToArray();
        var (whole, place) = (FigureSheet.Paint("clothes", Plan, parts, fills: PlacesOf(type)), PlaceOf(type));
        var pixels = new Color32[place.Width * place.Height];
        for (var y = 0; y < place.Height; y++)
            for (var x = 0; x < Math.Min(place.Width, Plan.Width - place.Left); x++)
                pixels[y * place.Width + x] = whole.Pixels[(Plan.Height - place.Bottom + y) * Plan.Width + place.Left + x];
        return new Texture("clothes", place.Width, place.Height, pixels);
    }

    IEnumerable<BodyPart> PartsOf(Look look) => HumanPuppet.Build(look, isSide: !isTalk, hasFeatures: !isTalk).Parts;

    void Arrange()
    {
        var people = Cast.All
            .Concat(Outfits.Select(outfit => Cast.Hinata with { Outfit = outfit }))
            .Concat(Hats.Select(hat => Cast.Hinata with { Hat = hat }));
        var pieces = people.SelectMany(PartsOf)
            .GroupBy(part => part.Name, part => FigureSheet.AreaOf(part))
            .Select(areas => (Name: areas.Key, Area: areas.Aggregate(SKRect.Union), Place: PlaceOf(TypeOf(areas.Key))));
        var fewestPlacesFirst = pieces.OrderBy(piece => piece.Place.Width * piece.Place.Height).ThenByDescending(piece => piece.Area.Height);
        foreach (var (name, area, place) in fewestPlacesFirst)
            Plan.Add(name, area, place);
    }

    EquipArmorTextureType TypeOf(string piece) => piece.Split('_')[0] switch
    {
        "hat" => EquipArmorTextureType.Head,
        "top" => EquipArmorTextureType.Top,
        "bottom" => EquipArmorTextureType.Bottom,
        "shoes" => isTalk ? EquipArmorTextureType.Bottom : EquipArmorTextureType.Leg,
        _ => EquipArmorTextureType.None,
    };

    SKRectI PlaceOf(EquipArmorTextureType type)
    {
        if (type == EquipArmorTextureType.None)
            return new(0, 0, Plan.Width, Plan.Height);
        var place = ArmorAtlas.PlaceOf(BaseCharacters.Human, type, isTalk);
        return SKRectI.Create(Scaled(place.X), Scaled(place.Y), Scaled(place.Width), Scaled(place.Height));
    }

    int Scaled(float length) => (int)(length * Plan.Width / BaseSize);

    IEnumerable<SKRectI> PlacesOf(EquipArmorTextureType type) => Plan.Names.Where(name => TypeOf(name) == type).Select(Plan.Place);

    Rect[] RegionsOf(EquipArmorTextureType type) =>
        [.. PlacesOf(type).Select(place => new Rect(Share(place.Left), Share(place.Top), Share(place.Width), Share(place.Height)))];

    float Share(int pixels) => pixels / (float)Plan.Width;
}
