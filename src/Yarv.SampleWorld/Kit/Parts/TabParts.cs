using Engine;

namespace Yarv.SampleWorld;

/// <summary>Exactly one of a strip's tabs is chosen. The strip lays itself out anew when the looks are switched.</summary>
public sealed record TabParts(YarvButton Button, SceneObject Plain, SceneObject Chosen);
