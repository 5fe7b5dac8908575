using Dravik;

namespace Yarv;

/// <summary>The rod in a human's hand.</summary>
public sealed class FishingRod : BehaviourBase;
