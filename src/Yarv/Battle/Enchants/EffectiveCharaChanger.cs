using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Changes to the character of the player's party that hurts an enemy most, if the player wants that.</summary>
public sealed class EffectiveCharaChanger
{
    /// <summary>How much better another character has to be.</summary>
    const float Lead = 1.05f;

    static readonly MasterHit ScoreHit = new()
    {
        Target = AttackTarget.Enemy, DamageType = DamageType.Rate, AtkFactor = 100, OverElement = true,
    };

    /// <summary>The tap on the enemy goes on to be an attack, whoever makes it.</summary>
    public void TryChangeEffectiveCharacter(BaseObject target)
    {
        var user = UserManager.I.MyUser;
        if (!GlobalDataManager.I.SettingManager.ChangeableEffectiveChara || MmoManager.I.IsSingleDeckRoom()
            || target.TeamId != TeamID.Enemy || user.IsChangingChara)
            return;
        var best = (int)(Score(user.MainChara, target) * Lead);
        Character? found = null;
        foreach (var chara in user.Charas)
            if (chara != user.MainChara && !chara.IsDead() && Score(chara, target) is var score && score > best)
                (best, found) = (score, chara);
        if (found != null)
            user.OnSelectChangeCharacter(found, Tell);
    }

    static int Score(Character chara, BaseObject enemy)
    {
        BattleUtility.CalculateDamage(
            ScoreHit, chara, enemy, chara.AttackElementType, BattleUtility.GetWeaponType(chara), out _, out var damage, out _);
        return damage;
    }

    static void Tell() => PanelBattle.InformationManager.Play("おすすめのキャラに切り替えました", InformationType.Info, 2);
}
