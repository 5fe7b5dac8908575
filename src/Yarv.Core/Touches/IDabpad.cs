using System.Numerics;

namespace Yarv;

/// <summary>The pad that appears under the finger. Places are stage pixels.</summary>
public interface IDabpad
{
    /// <summary>Its middle, from which all strokes are measured. It may follow the finger.</summary>
    Vector2 BasePos { get; }

    /// <summary>Whether it may follow at all.</summary>
    bool EnabledTracking { set; }

    void SetTracking(float startLength, float spaceLength);

    void OnTouchDown(Vector2 position);

    void OnTouch(Vector2 position);

    /// <summary>Also called when no finger was down; it does nothing then.</summary>
    void OnTouchUp(Vector2 position, bool isTap);
}
