/*
 * Gives the model tests an enumeration with a gap and a negative number.
 */
using Sunderbow.ProtoGen;

namespace Sunderbow.Tests.Models;

[ModelEnum]
public enum SampleKind
{
    None,
    Sword = 3,
    Hidden = -1,
}
