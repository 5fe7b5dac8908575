using Engine;

namespace Yarv;

/// <summary>The places in the one queue in which world and interface are drawn.</summary>
public static class SortingLayerID
{
    /// <summary>Hands the layers to the engine, at the program's start. Content that is built knows them by number, so the order stays.</summary>
    public static void Setup() => SortingLayer.Define(
        world:
        [
            "SkyPlane", "BackGround", "BackCharacter", "Default", "BackStage", "BackGrass", "BackPlacementObject", "CharacterBase", "Character",
            "UserCharacter", "MiddleStage", "MiddlePlacementObject", "3DEffect", "FrontStage", "FrontPlacementObject", "Vehicle", "FrontBG",
        ],
        screen: ["Overlay", "UI", "SystemUI", "Transition", "FrontSystemUI"],
        withoutTwin: ["SkyPlane", "Default", "BackGrass", "3DEffect", "Vehicle"],
        uncut: "SkyPlane");
}
