/*
 * Shifts the work piece sideways to suit the crafter's gender and physique, at a fixed height and
 * depth; FittedWorkShop applies the place and sets the scale.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class ArmorWorkShop : FittedWorkShop
{
    // By physique, from Ss on.
    static readonly float[] Women = [2.69f, 2.77f, 2.69f, 2.69f, 2.69f, 2.69f];
    static readonly float[] Men = [2.69f, 2.69f, 2.69f, 2.51f, 2.33f, 2.69f];

    public override int Voice => 202;

    protected override Vector3 GetPlace(bool isMale, Physique physique) => new((isMale ? Men : Women)[(int)physique], -2.458f, 0.13f);
}
