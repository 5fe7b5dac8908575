/*
 * Sizes the animal by the physique in its master record: Setup picks the factor, and
 * GetFinalBodyScale multiplies width and height by it, leaving depth alone.
 */
using System.Numerics;

namespace Yarv;

/// <summary>A friendly raccoon dog, who can do nearly all that people can.</summary>
public class RaccoonDog : NPCCharacterBase
{
    /// <summary>By build.</summary>
    static readonly float[] Scales = [0.6f, 0.7f, 0.8f, 1, 1.2f, 0.5f];

    readonly RaccoonDogStateContext context = new();
    float physiqueScale = 1;

    protected override ICharacterStateContext StateContext => context;

    public override void Setup()
    {
        base.Setup();
        var physique = (int)(DataSet.MasterBaseCharacter?.Physique ?? 0);
        // Physique 4 gives 1.2. A missing record counts as 0 and gives 0.6, while a number outside
        // the table gives 1.
        physiqueScale = physique >= 0 && physique < Scales.Length ? Scales[physique] : 1;
    }

    public override void ResetNormalAttackComboCount() => NormalAttackComboCount = 0;

    public override Vector3 GetFinalBodyScale() => base.GetFinalBodyScale() * new Vector3(physiqueScale, physiqueScale, 1);
}
