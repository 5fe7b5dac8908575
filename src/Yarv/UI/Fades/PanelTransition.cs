/*
 * Keeps the finger's trail on while this coloured sheet is up: opening adds one to the trail's
 * shared count, and the end of the closing tween takes it off.
 */
using Engine;

namespace Yarv;

/// <summary>A sheet over the whole screen, which fades give their colour.</summary>
public sealed class PanelTransition : PanelDisableInput
{
    [Stored] public RawImage MyRawImage;

    public override bool CheckBackKeyReact() => false;

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        UIManager.I.OpenTapReaction();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        Object.Active = false;
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // Pairs with the call in OnStartOpen; without it the count would stay above 0 and the
        // trail open.
        UIManager.I.CloseTapReaction();
    }
}
