using Engine;

namespace Yarv;

/// <summary>What the player can tell others without a word. Lines and stamps come later.</summary>
public sealed class PanelChat : PanelBase
{
    const double SlideTime = 0.25;
    const float ClosedY = -370;

    /// <summary>What slides in from below.</summary>
    [Stored] public RectTransform PanelRoot;

    /// <summary>Keeps what was said over the field.</summary>
    /// <param name="stampId">0 for a text.</param>
    public void AddChatData(BaseObject owner, string text, int stampId)
    {
    }

    /// <param name="id">The emotion's place among the buttons.</param>
    public void OnClickEmotion(int id)
    {
        if (LocalPlayer.MainChara() is Human character)
            character.Emotion(id, true);
    }

    public void OnClickCloseButton()
    {
        if (IsOpened)
            Close();
    }

    public override bool CheckBackKeyReact() => IsOpened && !InputManager.I.IsLocked;

    protected override void OnCreated()
    {
        base.OnCreated();
        PanelRoot.AnchoredPosition = PanelRoot.AnchoredPosition with { Y = ClosedY };
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        if (LocalPlayer.Hud() is { } hud)
            hud.CloseBottom();
    }

    protected override Tween CreateOpenTween() => PanelRoot.AnchorTo(Axis.Y, 0, SlideTime).Ease(Ease.OutQuad);

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        if (LocalPlayer.Hud() is { } hud)
            hud.OpenBottom();
    }

    protected override Tween CreateCloseTween() => PanelRoot.AnchorTo(Axis.Y, ClosedY, SlideTime).Ease(Ease.OutQuad);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
    }
}
