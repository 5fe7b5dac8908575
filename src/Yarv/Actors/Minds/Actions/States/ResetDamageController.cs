using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Forgets that the last blow made the character stagger, or threw it back.</summary>
public sealed class ResetDamageController : CharacterAction
{
    [Stored] public bool Stagger;
    [Stored] public bool Hitback;

    protected override void OnEnter(Character chara) => chara.DamageReactionController.Reset(Stagger, Hitback);
}
