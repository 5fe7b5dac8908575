using Engine;

namespace Yarv;

/// <summary>Lets a dungeon's bag show how much there is in it. What the party found before the bag came into view is in it at once.</summary>
public sealed class DungeonInventoryButtonAnimationController : Component
{
    static readonly int DropChance = Crc32.Of("DropChance");
    static readonly int IsDirectTransition = Crc32.Of("IsDirectTransition");

    [Stored] public Animator Animator;

    static DungeonManager Dungeons => GlobalDataManager.I.DungeonManager;

    /// <summary>For the clips.</summary>
    public void PlaySEFromAnimator(string name) => SoundManager.I.PlayOnce(SoundType.SE, name);

    protected override void OnEnabled()
    {
        if (!GlobalDataManager.IsValid)
            return;
        UpdateAnimatorParams(Dungeons.IsStartDungeon);
        Dungeons.OnUpdateDungeonStatus += OnUpdateDungeonStatus;
    }

    protected override void OnDisabled()
    {
        if (GlobalDataManager.IsValid)
            Dungeons.OnUpdateDungeonStatus -= OnUpdateDungeonStatus;
    }

    void OnUpdateDungeonStatus() => UpdateAnimatorParams(Dungeons.IsPlayingStatus);

    void UpdateAnimatorParams(bool isDirectTransition)
    {
        Animator.Set(DropChance, Dungeons.DropChanceTimes);
        Animator.Set(IsDirectTransition, isDirectTransition);
    }
}
