namespace Yarv.SampleWorld;

/// <param name="Icon">Stands for the place in the menu and over its stand.</param>
/// <param name="Closed">The reason why nobody can come in yet; null for places that are always open.</param>
sealed record SchoolPlace(SchoolSceneState State, string Icon, string Name, string? Closed = null);
