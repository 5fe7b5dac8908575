namespace Yarv;

/// <summary>The charge of a person, who has an effect of their own besides.</summary>
public sealed class HumanStateCharge : CharacterStateCharge
{
    EffectController? ownEffect;

    protected override void SetUpDpsActionSet()
    {
        base.SetUpDpsActionSet();
        if (Owner.DataSet.MasterBaseCharacter is { } body)
            Attach(body.Id, Owner.Transform.Position, effect => ownEffect = effect);
    }

    protected override void RemoveEffects()
    {
        base.RemoveEffects();
        EffectManager.I.Destroy(ownEffect);
        ownEffect = null;
    }
}
