/*
 * Goes through the local player's characters and, by Type, revives them, fills their HP, their SP
 * or both. Without a local user it does nothing.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Gives the player's characters back what they have lost.</summary>
public sealed class UserRecovery : EventStep
{
    [Stored] public HealType Type;

    public enum HealType
    {
        None = 0,

        /// <summary>Also wakes up the fallen.</summary>
        AllRecovery = 1,

        AllHealHp = 2,
        AllHealSp = 3,
    }

    protected override void Do()
    {
        if (LocalPlayer.User() is not { } user)
            return;
        foreach (var chara in user.Charas)
        {
            // Comes before the next check, so that a revived character is also healed. The other
            // types pass over the dead.
            if (Type == HealType.AllRecovery && chara.IsDead())
                chara.Revive(true);
            if (chara.IsDead())
                continue;
            if (Type is HealType.AllRecovery or HealType.AllHealHp)
                chara.Heal(new HealData(chara.MaxHp, null, isDrawFont: false));
            // Only a Human gets SP; others are left as they are.
            if (Type is HealType.AllRecovery or HealType.AllHealSp && chara is Human human)
                human.AddSp(human.MaxSp);
        }
    }
}
