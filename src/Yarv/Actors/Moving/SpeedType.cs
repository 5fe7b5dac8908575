/*
 * Indexes MoveController's speed and ratio arrays, so values must match their order.
 */
namespace Yarv;

public enum SpeedType
{
    Walk = 0,
    Run = 1,
    Roll = 2,
    Jump = 3,
    Rope = 4,
    Num = 5,
}
