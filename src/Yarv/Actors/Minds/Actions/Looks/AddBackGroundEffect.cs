using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Shows an effect behind the character, until it gets another one or vanishes.</summary>
public sealed class AddBackGroundEffect : CharacterAction
{
    [Stored] public int EffectId;

    protected override void OnEnter(Character chara) =>
        EffectManager.I.Create(EffectId, chara.Transform, effect => chara.BackgroundEffect = effect);
}
