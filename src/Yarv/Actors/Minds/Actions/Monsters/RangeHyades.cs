using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Draws the warp point to which the summoner goes next: another than where it is, if there is one.</summary>
public sealed class RangeHyades : CharacterAction
{
    [Stored] public FsmInt Min = new();

    /// <summary>One above the highest.</summary>
    [Stored] public FsmInt Max = new();

    [Stored] public FsmInt Store = new();

    protected override void OnEnter(Character chara)
    {
        if (chara is not Hyades hyades || !IsOwner(chara))
            return;
        var (min, max, now) = (Min.Value, Max.Value, hyades.WarpPosition);
        var isAmong = now >= min && now < max;
        if (max - min < (isAmong ? 2 : 1))
            return;
        var drawn = Random.Int(min, isAmong ? max - 1 : max);
        Store.Value = isAmong && drawn >= now ? drawn + 1 : drawn;
    }
}
