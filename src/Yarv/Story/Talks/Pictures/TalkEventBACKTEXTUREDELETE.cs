using Engine;

namespace Yarv;

/// <summary>Takes away the picture behind the people.</summary>
public sealed class TalkEventBACKTEXTUREDELETE : TalkStep
{
    protected override void Do()
    {
        var picture = Panel.ViewTexture;
        Tween.Kill(picture);
        picture.RectTransform.ScaleTo(0, 0.3).On(picture).OnComplete(() => picture.Object.Active = false);
    }
}
