namespace Dravik;

/// <summary>Runs the routines of code that is no scene component.</summary>
public sealed class RoutineHost : SingletonComponent<RoutineHost>;
