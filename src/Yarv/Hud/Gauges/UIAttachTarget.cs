namespace Yarv;

/// <summary>The point of an object that an element of the interface stays over.</summary>
public enum UIAttachTarget
{
    Position = 0,
    CenterPosition = 1,
    BalloonPosition = 2,

    /// <summary>The ground below the object. It is reached over a few frames.</summary>
    ShadowPosition = 3,
}
