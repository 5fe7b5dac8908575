namespace Engine;

/// <summary>The value at a point of the way. Progress runs from 0 to 1, and on with each loop that adds.</summary>
delegate T TweenWay<T>(T start, T end, double progress, double elapsed);
