using Engine;

namespace Yarv;

/// <summary>A slot of the shared states, and the clip that goes into it.</summary>
public sealed class ReplaceNameAndAnimationPair
{
    [Stored] public string ReplaceName = "";
    [Stored] public ClipWithHierarchyVisible? Clip;
}
