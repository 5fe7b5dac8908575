using Engine;

namespace Yarv;

/// <summary>A speech balloon of a story or talk, as far as others make room for it.</summary>
public interface IEventMessageBalloon
{
    /// <summary>How far the balloon stands above its place over the speaker, in canvas units.</summary>
    float OffsetHeight { get; }

    /// <summary>Where <see cref="OffsetHeight"/> moves to. The balloon sets it back to 0 each frame.</summary>
    float UpdateOffsetHeightValue { get; set; }

    bool IsClosedAnimation { get; }

    RectTransform MyRectTransform { get; }

    /// <summary>As large as the balloon is seen.</summary>
    RectTransform BgTransform { get; }
}
