using System;

namespace Viewer;

/// <summary>A screen, a piece of the world or a collection that opens alone, with sample data.</summary>
sealed record Exhibit(string Name, string Shows, Action<Stage> Open);
