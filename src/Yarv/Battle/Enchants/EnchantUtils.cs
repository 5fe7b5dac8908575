using System.Collections.Generic;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What all enchants have in common: whom they concern, when their time runs, and how they read on a screen.</summary>
public static partial class EnchantUtils
{
    const int Bad = 1;
    const int Food = 2;

    /// <summary>An ailment, not a help.</summary>
    public static bool IsBad(MasterEnchant enchant) => (enchant.Benefit & Bad) != 0;

    /// <summary>It comes from a meal.</summary>
    public static bool IsFood(MasterEnchant enchant) => (enchant.Benefit & Food) != 0;

    public static bool IsEqualType(MasterEnchantEffect effect, EnchantEffectType type) => effect.Type == (int)type;

    /// <summary>This client reckons what happens to the character.</summary>
    public static bool IsOwner(Character character) =>
        character.IsOwnCharacter || character.Controller != null && character.Controller is BattleAIController mind && mind.NowOwnerType == OwnerType.Myself;

    /// <summary>Between the rounds of a dungeon only what holds somebody fast goes on.</summary>
    internal static bool IsDungeonStill => GlobalDataManager.IsValid && GlobalDataManager.I.DungeonManager.IsDisableEnchantEffect;

    /// <summary>The party stands in a dungeon that the room hasn't told about yet.</summary>
    static bool IsDungeonWaiting =>
        MmoManager.IsValid && MmoManager.I.CurrentRoomType == RoomType.Dungeon && !GlobalDataManager.I.DungeonManager.IsInitialized;

    /// <param name="jobId">0 for any.</param>
    internal static bool HasJob(Character character, int jobId) =>
        jobId < 1 || character is Human && character.DataSet.MasterPlayerCharacterJob?.JobId == jobId;

    /// <summary>Whether the time of the character's enchants runs. Skills, death and events hold it.</summary>
    internal static bool IsUpdatableEnchant(Character owner)
    {
        var state = owner.CurrentStateType;
        if (owner.CharacterType == CharacterControlType.Enemy)
            return state != CharacterStateType.SkillAttack || owner.CurrentSkill?.Type != (int)SkillType.EnemySpecialAttack;
        if (!owner.IsOwnCharacter)
            return true;
        if (LocalPlayer.IsInEvent || ScreenTransitionManager.IsValid && ScreenTransitionManager.I.IsOpendDefaultPanel)
        {
            owner.StateParam.Locks.ForbiddenMove = ForbidMoveType.None;
            owner.StateParam.Locks.ForbiddenJump = false;
            return false;
        }

        return state is not (CharacterStateType.Dying or CharacterStateType.SkillAttack)
            && (!IsDungeonStill && !IsDungeonWaiting || owner.EnchantController.IsStopEnchant());
    }

    /// <summary>A skill that strikes enemies and does something else besides.</summary>
    internal static bool IsForBothSides(List<MasterHit>? hits) =>
        hits is not null && hits.Exists(static hit => hit.Target.Contains(AttackTarget.Enemy))
            && hits.Exists(static hit => !hit.Target.Contains(AttackTarget.Enemy));
}
