/*
 * Tests whether a target mask holds every bit of another; zero always passes.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static class AttackTargetExtensions
{
    public static bool Contains(this AttackTarget target, AttackTarget value) => (target & value) == value;
}
