using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// The places in the one queue in which world and interface are drawn. Nearly each has a twin for solid surfaces: what fades moves from there
/// to the plain layer, and back when it is fully there again.
/// </summary>
public static class SortingLayerID
{
    static readonly string[] World =
    [
        "SkyPlane", "BackGround", "BackCharacter", "Default", "BackStage", "BackGrass", "BackPlacementObject", "CharacterBase", "Character",
        "UserCharacter", "MiddleStage", "MiddlePlacementObject", "3DEffect", "FrontStage", "FrontPlacementObject", "Vehicle", "FrontBG",
    ];

    static readonly string[] Screen = ["Overlay", "UI", "SystemUI", "Transition", "FrontSystemUI"];
    static readonly string[] WithoutTwin = ["SkyPlane", "Default", "BackGrass", "3DEffect", "Vehicle"];
    static readonly Dictionary<int, int> OpaqueIds = [];
    static readonly Dictionary<int, int> TransparentIds = [];

    public static int SkyPlane => SortingLayer.Id("SkyPlane");

    public static int BackGround => SortingLayer.Id("BackGround");

    public static int BackCharacter => SortingLayer.Id("BackCharacter");

    public static int Default => SortingLayer.Id("Default");

    public static int BackStage => SortingLayer.Id("BackStage");

    public static int BackPlacementObject => SortingLayer.Id("BackPlacementObject");

    public static int CharacterBase => SortingLayer.Id("CharacterBase");

    public static int Character => SortingLayer.Id("Character");

    public static int UserCharacter => SortingLayer.Id("UserCharacter");

    public static int MiddleStage => SortingLayer.Id("MiddleStage");

    public static int MiddlePlacementObject => SortingLayer.Id("MiddlePlacementObject");

    public static int Effect3D => SortingLayer.Id("3DEffect");

    public static int FrontPlacementObject => SortingLayer.Id("FrontPlacementObject");

    public static int Vehicle => SortingLayer.Id("Vehicle");

    public static int Overlay => SortingLayer.Id("Overlay");

    public static int UI => SortingLayer.Id("UI");

    public static int SystemUI => SortingLayer.Id("SystemUI");

    /// <summary>Hands the layers to the engine, at the program's start. Content that is built knows them by number, so the order stays.</summary>
    public static void Setup()
    {
        SortingLayer.Define(World, Screen, WithoutTwin, uncut: "SkyPlane");
        foreach (var name in (ReadOnlySpan<string>)[.. World, .. Screen])
            if (Array.IndexOf(WithoutTwin, name) < 0)
            {
                var (transparent, opaque) = (SortingLayer.Id(name), SortingLayer.Id(name + "Opaque"));
                OpaqueIds[transparent] = opaque;
                TransparentIds[opaque] = transparent;
            }
    }

    /// <summary>The twin, or the same layer where there is none.</summary>
    public static int GetOpaqueId(int transparentId) => OpaqueIds.GetValueOrDefault(transparentId, transparentId);

    /// <summary>The plain layer of a twin; any other stays the same.</summary>
    public static int GetTransparentId(int opaqueId) => TransparentIds.GetValueOrDefault(opaqueId, opaqueId);

    public static bool IsOpaqueId(int id) => TransparentIds.ContainsKey(id);
}
