using System;

namespace Yarv;

/// <summary>An answer that the player can choose.</summary>
public sealed record SelectEvent(string Title, Action Func);
