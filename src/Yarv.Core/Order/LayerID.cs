using System;
using Engine;

namespace Yarv;

/// <summary>The object layers, which collisions and cameras select by.</summary>
public static class LayerID
{
    // Content that is built knows the layers by number: they stand in the order in which they are handed over, and it stays.
    public const int Default = 0;

    /// <summary>People and things on screens.</summary>
    public const int UI = 1;

    /// <summary>What is shown above the field.</summary>
    public const int Overlay = 2;

    public const int Effect3D = 3;

    /// <summary>Solid ground and walls.</summary>
    public const int Stage = 4;

    /// <summary>Floors that can be passed from below.</summary>
    public const int StagePassGround = 5;

    public const int StageGimmick = 6;
    public const int StageCharaHit = 7;
    public const int PlayerCharacter = 8;
    public const int EnemyCharacter = 9;

    /// <summary>Bodies that block nobody: other players, people of the field, enemies that pass through.</summary>
    public const int OtherCharacter = 10;

    /// <summary>Attacks of the player's side.</summary>
    public const int StageAction = 11;

    public const int EnemyAction = 12;
    public const int Friend = 13;

    /// <summary>What flies at friends.</summary>
    public const int FriendAction = 14;

    public const int GimmickHitIgnore = 15;
    public const int GimmickHitCharaOnly = 16;
    public const int GimmickHitAttackOnly = 17;
    public const int GimmickHitAll = 18;

    /// <summary>The map of the taxi, which only its own camera sees.</summary>
    public const int TaxiMap = 19;

    /// <summary>Hands the layers to the engine, with who notices whom, at the program's start.</summary>
    public static void Setup()
    {
        Layers.Define(
            "Default", "UI", "Overlay", "3DEffect",
            "Stage", "StagePassGround", "StageGimmick", "StageCharaHit",
            "PlayerCharacter", "EnemyCharacter", "OtherCharacter",
            "StageAction", "EnemyAction", "Friend", "FriendAction",
            "GimmickHitIgnore", "GimmickHitCharaOnly", "GimmickHitAttackOnly", "GimmickHitAll", "TaxiMap");

        for (var layer = Default; layer <= TaxiMap; layer++)
            for (var other = Default; other <= layer; other++)
                Physics2D.Meet(layer, other, false);

        // Characters rise through floors and stand on them by rays, so they don't meet StagePassGround.
        ReadOnlySpan<int> characters = [PlayerCharacter, EnemyCharacter, OtherCharacter];
        ReadOnlySpan<int> attacks = [StageAction, EnemyAction, FriendAction];
        Meet(characters, attacks);
        Meet(characters, [Default, Stage, GimmickHitAll, GimmickHitCharaOnly]);
        Meet(attacks, [Default, Stage, StagePassGround, GimmickHitAll, GimmickHitAttackOnly]);
        Meet([Default], [Default, Stage, StagePassGround, GimmickHitAll, GimmickHitCharaOnly]);
        Physics2D.Meet(PlayerCharacter, EnemyCharacter, true);
    }

    static void Meet(ReadOnlySpan<int> layers, ReadOnlySpan<int> others)
    {
        foreach (var layer in layers)
            foreach (var other in others)
                Physics2D.Meet(layer, other, true);
    }
}
