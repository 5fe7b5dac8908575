/*
 * Names the axes on which MapChip may mirror its sprite.
 */
using System;

namespace Yarv;

[Flags]
public enum FlipFlag
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
    HV = Horizontal | Vertical,
}
