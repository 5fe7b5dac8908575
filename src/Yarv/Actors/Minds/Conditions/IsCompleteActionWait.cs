using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The skill has been over for some time.</summary>
public sealed class IsCompleteActionWait : IsCompleteActionBase
{
    /// <summary>In seconds.</summary>
    [Stored] public FsmFloat Time = new();

    float left;

    protected override void OnEnter(Character chara)
    {
        base.OnEnter(chara);
        left = Time.Value;
    }

    protected override bool Validate(Character chara) => base.Validate(chara) && (left -= (float)Clock.Delta) <= 0;
}
