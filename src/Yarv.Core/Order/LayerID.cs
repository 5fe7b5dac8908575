using Engine;

namespace Yarv;

/// <summary>The object layers, which collisions and cameras select by.</summary>
public static class LayerID
{
    public static int Default => Layers.Id("Default");

    public static int UI => Layers.Id("UI");

    /// <summary>Hands the layers to the engine, at the program's start. Content that is built knows them by number, so the order stays.</summary>
    public static void Setup() => Layers.Define(
        "Default", "UI", "Overlay", "3DEffect",
        "Stage", "StagePassGround", "StageGimmick", "StageCharaHit",
        "PlayerCharacter", "EnemyCharacter", "OtherCharacter",
        "StageAction", "EnemyAction", "Friend", "FriendAction",
        "GimmickHitIgnore", "GimmickHitCharaOnly", "GimmickHitAttackOnly", "GimmickHitAll");
}
