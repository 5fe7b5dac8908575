/*
 * Shifts the work piece sideways by gender and physique, with the physique's number as index into
 * the tables; height and depth are fixed.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class WeaponWorkShop : FittedWorkShop
{
    // By physique, from Ss on.
    static readonly float[] Women = [-3.21f, -3.19f, -3.21f, -3.35f, -3.35f, -3.35f];
    static readonly float[] Men = [-3.35f, -3.35f, -3.35f, -3.47f, -3.67f, -3.35f];

    public override int Voice => 205;

    protected override Vector3 GetPlace(bool isMale, Physique physique) => new((isMale ? Men : Women)[(int)physique], -2.454f, -1.83f);
}
