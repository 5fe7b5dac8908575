/*
 * Starts the pot through the isActive flag of its animator, whatever animType says, and crossfades
 * to Pot_Wait when work stops.
 */
using Engine;

namespace Yarv;

public sealed class ItemWorkShop : WorkShop
{
    static readonly int IsActive = Crc32.Of("isActive");
    static readonly int Waiting = Crc32.Of("Pot_Wait");

    [Stored] public Animator PotAnimator;

    public override int Voice => 206;

    public override void PlayCraftAction(int animType) => PotAnimator.Set(IsActive, true);

    public override void StopCraftAction() => PotAnimator.CrossFade(Waiting, 0.2f);
}
