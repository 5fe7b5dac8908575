using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The target has been above or below the character for some time.</summary>
public sealed class CheckTargetHeight : CharacterCondition
{
    [Stored] public Checker CheckPos;

    /// <summary>In seconds.</summary>
    [Stored] public FsmFloat Timer = new();

    float left;

    /// <summary>Where the target has to be.</summary>
    public enum Checker
    {
        Anywhere,
        Height,
        Low,
    }

    protected override void OnEnter(Character chara) => left = Timer.Value;

    protected override bool Validate(Character chara)
    {
        if (!chara.TargetController.TryGetTargetCharacter(out var target))
            return false;
        var height = target!.GetCenterPosition().Y - chara.GetCenterPosition().Y;
        var holds = CheckPos switch { Checker.Height => height > 0, Checker.Low => height < 0, _ => true };
        left = holds ? left - (float)Clock.Delta : Timer.Value;
        return left < 0;
    }
}
