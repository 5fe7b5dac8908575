/*
 * Places the work piece by gender and physique at a fixed depth of 3, and shows the large pot only
 * while rice or noodles are boiling.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class CookingWorkShop : FittedWorkShop
{
    /// <summary>Of rice and noodles.</summary>
    public const int Boiling = 2;

    // By physique, from Ss on.
    static readonly Vector2[] Women = [new(4.363f, 4.954f), new(4.413f, 4.954f), .. Enumerable.Repeat(new Vector2(4.363f, 4.954f), 4)];

    static readonly Vector2[] Men =
        [new(4.363f, 4.954f), new(4.363f, 4.954f), new(4.327f, 4.99f), new(4.274f, 5.025f), new(4.194f, 5.017f), new(4.194f, 4.954f)];

    /// <summary>The large pot, which only rice and noodles take.</summary>
    [Stored] public SceneObject Zundo;

    public override int Voice => 204;

    /// <summary>
    /// Any other value hides the pot, so starting a different dish also clears one left over from
    /// boiling.
    /// </summary>
    public override void PlayCraftAction(int animType) => Zundo.Active = animType == Boiling;

    public override void StopCraftAction() => Zundo.Active = false;

    protected override Vector3 GetPlace(bool isMale, Physique physique) => new((isMale ? Men : Women)[(int)physique], 3);
}
