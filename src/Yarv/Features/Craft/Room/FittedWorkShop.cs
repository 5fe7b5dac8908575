/*
 * Sets place and size of the work piece for a new crafter: CraftRoom calls SetupCraftObject, which
 * asks the subclass for the place by gender and physique.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A workshop whose work lies where the crafter's hands reach.</summary>
public abstract class FittedWorkShop : WorkShop
{
    const float LargestScale = 1.1f;

    /// <summary>What is worked on.</summary>
    [Stored] public SceneObject PlayObject;

    public override void SetupCraftObject(Human human)
    {
        // Without master data the piece stays as it was.
        if (human.DataSet.MasterBaseCharacter is not { } person)
            return;
        var isMale = person.Gender == (int)Gender.Male;
        PlayObject.Transform.LocalPosition = GetPlace(isMale, person.Physique);
        PlayObject.Transform.LocalScale = new Vector3(isMale && person.Physique == Physique.Ll ? LargestScale : 1);
    }

    protected abstract Vector3 GetPlace(bool isMale, Physique physique);
}
