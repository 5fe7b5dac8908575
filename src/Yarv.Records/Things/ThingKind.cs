/*
 * Holds the names of thing kinds as constant strings, so that code can compare a kind with a
 * checked name instead of loose text. There is no logic or state here. As the strings are
 * constants, they also fit in case labels and attributes, and the compiler copies them into
 * whatever uses them: after a change, every assembly that uses them has to be built again.
 */
namespace Yarv;

/// <summary>Kinds of placed things for which the rooms have a rule. Each is the name of the game's class.</summary>
public static class ThingKind
{
    /// <summary>
    /// Each constant takes its text from its own identifier, so AttackHitSwitch holds
    /// "AttackHitSwitch". Renaming a member therefore changes its string as well.
    /// </summary>
    public const string AttackHitSwitch = nameof(AttackHitSwitch);
    public const string BreakWall = nameof(BreakWall);
    public const string ChestObjectBase = nameof(ChestObjectBase);
    public const string CollectionObject = nameof(CollectionObject);
    public const string CollectionObjectTree = nameof(CollectionObjectTree);
    public const string Door = nameof(Door);
    public const string EscapeHatch = nameof(EscapeHatch);
    public const string EventPot = nameof(EventPot);
    public const string FastTravelObject = nameof(FastTravelObject);
    public const string FieldSwitchTrigger = nameof(FieldSwitchTrigger);
    public const string FieldSwitchingObject = nameof(FieldSwitchingObject);
    public const string FishingArea = nameof(FishingArea);
    public const string GimmickEventListeners = nameof(GimmickEventListeners);
    public const string KeyObject = nameof(KeyObject);
    public const string LockArea = nameof(LockArea);
    public const string PatrolLockArea = nameof(PatrolLockArea);
    public const string Pitfall = nameof(Pitfall);
    public const string QuestOpenWall = nameof(QuestOpenWall);
    public const string QuestTargetObject = nameof(QuestTargetObject);
    public const string RecoveryObject = nameof(RecoveryObject);
    public const string SpawnPoint = nameof(SpawnPoint);
    public const string TouchSwitch = nameof(TouchSwitch);
    public const string TouchWarpBox = nameof(TouchWarpBox);
    public const string WaveEventObject = nameof(WaveEventObject);
    public const string WeightSwitch = nameof(WeightSwitch);
}
