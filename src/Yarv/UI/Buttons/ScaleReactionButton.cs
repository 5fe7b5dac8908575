using Engine;

namespace Yarv;

/// <summary>Something that pops up in front of its neighbours when it is clicked, and acts after that.</summary>
public sealed class ScaleReactionButton : Component, IClick
{
    [Stored] public RectTransform ScaleChangeTransform;
    [Stored] public float ClickScale = 1;
    [Stored] public UiEvent OnClick = new();

    bool isClick;

    public void OnPointerClick(PointerEvent e)
    {
        if (isClick)
            return;
        ScaleChangeTransform.SiblingIndex = int.MaxValue;
        isClick = true;
        new TweenSequence()
            .Append(ScaleChangeTransform.ScaleTo(ClickScale, 0.1).Ease(Ease.OutQuad))
            .Append(ScaleChangeTransform.ScaleTo(1, 0.1).Ease(Ease.InQuad))
            .On(ScaleChangeTransform)
            .OnComplete(EndClick);
    }

    void EndClick()
    {
        isClick = false;
        OnClick.Invoke();
    }
}
