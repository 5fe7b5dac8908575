using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Hides the character's shadow and name for good.</summary>
public sealed class VisibleNPCData : CharacterAction
{
    /// <summary>Set: it is hidden.</summary>
    [Stored] public bool IsVisibleShadow;

    /// <inheritdoc cref="IsVisibleShadow"/>
    [Stored] public bool IsVisibleName;

    protected override void OnEnter(Character chara)
    {
        if (chara.Controller is not AIController mind)
            return;
        (mind.IsInvisibleShadow, mind.IsInvisibleName) = (IsVisibleShadow, IsVisibleName);
        if (IsVisibleShadow)
            chara.RemoveShadow();
        if (IsVisibleName)
            chara.CleanupLabelLevelAndName();
    }
}
