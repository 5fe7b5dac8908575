using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Gathers for a great attack, behind an armour that the players may break in time.</summary>
public sealed class PlayAttackDPS : PlayAttackWait
{
    /// <summary>In milliseconds.</summary>
    [Stored] public int CastTime;

    /// <summary>The armour doesn't grow with the number of players.</summary>
    [Stored] public bool IgnoreMultiPlay;

    protected override void OnEnter(Character chara)
    {
        float armor = chara.MasterEnemy?.DpsHp ?? 0;
        if (!IgnoreMultiPlay && chara.DpsHpScale > 1)
            armor *= chara.DpsHpScale;
        chara.ChargeArmor = chara.ChargeArmorMax = (int)armor;
        chara.IsArmorCheck = true;
        if (CastTime > 0 && IsOwner(chara))
            chara.SkillCastTime = CastTime / 1000f;
        base.OnEnter(chara);
    }
}
