using Dravik;

namespace Yarv;

/// <summary>Water that fish live in.</summary>
public sealed class FishingArea : BehaviourBase;
