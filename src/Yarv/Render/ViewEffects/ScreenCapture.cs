using System.Collections;
using Engine;

namespace Yarv;

/// <summary>A still picture of the stage. Windows show it behind themselves, so that nothing need be drawn there.</summary>
public static class ScreenCapture
{
    /// <summary>The last picture taken.</summary>
    public static RenderTexture? Texture { get; private set; }

    /// <summary>Takes the picture when this frame has been drawn.</summary>
    public static IEnumerator Take()
    {
        yield return Wait.EndOfFrame;
        EngineObject.Destroy(Texture);
        Texture = RenderTexture.Create("ScreenCapture", Screen.Width, Screen.Height);
        Draw.CopyStage(Texture);
    }
}
