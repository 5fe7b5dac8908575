using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

// The ways to look at the character: with all that is told, alone, and from near.
public sealed partial class GalleryCharaDisplay
{
    const double SlideTime = 0.25;
    const double AppearTime = 0.5;
    const float LeftAside = -450;
    const float BottomAside = -540;
    const float ImageHeight = 108;
    const float NearGroundAlpha = 0.6f;

    /// <summary>Both stand in their places at 0.</summary>
    [Stored] public RectTransform LeftRoot;

    [Stored] public RectTransform BottomRoot;

    /// <summary>Takes a tap while the character is alone.</summary>
    [Stored] public SceneObject BackScreen;

    [Stored] public AlphaGroup CharaStandCanvasGroup;
    [Stored] public Image CharaStandBg;

    /// <summary>Its colour is added to the picture's, so that black leaves it as it is.</summary>
    [Stored] public Image CharaStandImage;

    [Stored] public ScrollView CharaStandScroll;

    bool isUiOff;

    public void OnClickUiOff() => Run(MoveUi(isOff: true));

    public void OnClickZoom() => Run(ShowStand());

    /// <summary>Leaves the nearest view; from the first one, the display closes.</summary>
    public void OnClickClose()
    {
        if (CharaStandCanvasGroup.Object.Active)
            Run(HideStand());
        else if (isUiOff)
            Run(MoveUi(isOff: false));
        else
            Object.Active = false;
    }

    void ResetViews()
    {
        isUiOff = BackScreen.Active = CharaStandCanvasGroup.Object.Active = false;
        LeftRoot.LocalPosition = BottomRoot.LocalPosition = Vector3.Zero;
        CharaImage.Transform.LocalPosition = new(0, ImageHeight, 0);
        SetActiveArrow(true);
    }

    IEnumerator MoveUi(bool isOff)
    {
        using var input = ScreenLocker.Hold(this);
        isUiOff = BackScreen.Active = isOff;
        SetActiveArrow(!isOff);
        LeftRoot.LocalMoveTo(Axis.X, isOff ? LeftAside : 0, SlideTime).Ease(Ease.InOutQuad);
        BottomRoot.LocalMoveTo(Axis.Y, isOff ? BottomAside : 0, SlideTime).Ease(Ease.InOutQuad);
        yield return CharaImage.Transform.LocalMoveTo(Axis.Y, isOff ? 0 : ImageHeight, SlideTime).Ease(Ease.InOutQuad);
    }

    IEnumerator ShowStand()
    {
        using var input = ScreenLocker.Hold(this);
        (CharaStandCanvasGroup.Alpha, CharaStandCanvasGroup.Object.Active) = (1, true);
        CharaStandScroll.Normalized = new(0.5f, 0);
        CharaStandBg.Colour = Color.Black.Faded(0);
        CharaStandBg.FadeTo(NearGroundAlpha, AppearTime).Ease(Ease.InOutQuad);
        CharaStandImage.Colour = Color.White;
        yield return CharaStandImage.ColourTo(Color.Black, AppearTime).Ease(Ease.InOutQuad);
    }

    IEnumerator HideStand()
    {
        using var input = ScreenLocker.Hold(this);
        yield return CharaStandCanvasGroup.FadeTo(0, SlideTime);
        CharaStandCanvasGroup.Object.Active = false;
    }
}
