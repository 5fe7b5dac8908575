using Engine;

namespace Yarv;

/// <summary>An eye of a golem, whole or broken: parts of its mesh by their places.</summary>
public sealed class GolemEyeSkin
{
    [Stored] public int[] Whole = [];
    [Stored] public int[] Break = [];
}
