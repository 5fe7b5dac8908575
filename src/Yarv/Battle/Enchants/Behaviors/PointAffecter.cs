using Engine;
using Yarv.MMO.Room.API;

namespace Yarv;

/// <summary>Gives or takes hit or skill points without a hit: the room hears of it, and a small number shows it.</summary>
/// <param name="IsSp">Skill points, which only humans have.</param>
/// <param name="IsShare">Values are shares of all that somebody can have.</param>
/// <param name="Least">What an amount of nothing becomes.</param>
/// <param name="Colour">Of the number; without one, the usual.</param>
readonly record struct PointAffecter(bool IsSp, bool IsShare, int Least, Color? Colour = null, bool ShowsNumber = true)
{
    const float NumberScale = 0.8f;

    /// <param name="value">Negative takes.</param>
    public void Apply(BaseObject? target, float value)
    {
        if (target == null)
            return;
        if (IsSp)
            ApplySp(target as Human, value);
        else
            ApplyHp(target!, value);
    }

    void ApplySp(Human? human, float value)
    {
        if (human == null)
            return;
        var amount = AmountOf(human.MaxSp, value);
        if (amount > 0 && human.Sp == human.MaxSp)
            return;
        human.AddSp(amount);
        Show(human, amount, ParameterEffectData.ColorType.SpHeal);
    }

    void ApplyHp(BaseObject target, float value)
    {
        var amount = target.ModifyHealedValue((int)(IsShare ? target.MaxHp * value : value));
        if (amount == 0)
            amount = Least;
        if (amount > 0 && target.Hp == target.MaxHp)
            return;

        target.Gather(amount);
        var isEnemy = target.CharacterType == CharacterControlType.Enemy;
        if (isEnemy)
            HpNpc.Send(amount, target);
        else if (target.IsOwnCharacter)
            HpPc.Send(amount, target, false);
        Show(target, amount, amount >= 0 ? ParameterEffectData.ColorType.Heal
            : isEnemy ? ParameterEffectData.ColorType.ToEnemyDamage : ParameterEffectData.ColorType.ToUserDamage);
    }

    int AmountOf(int all, float value) => (int)(IsShare ? all * value : value) is not 0 and var amount ? amount : Least;

    void Show(BaseObject target, int amount, ParameterEffectData.ColorType colorType)
    {
        if (amount == 0 || !ShowsNumber || !BattleSceneManager.IsValid)
            return;
        var colour = Colour;
        UIManager.I.InstantiateLabelDamage(target, label =>
        {
            label.Setup(System.Math.Abs(amount), HitEfficacy.Normal, colorType, scale: NumberScale);
            if (colour is { } own)
                label.SetColor(own);
        });
    }
}
