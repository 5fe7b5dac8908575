using Engine;

namespace Yarv;

/// <summary>All around a dialog, to close it. A touch that ends the player's writing does no more than that.</summary>
public sealed class OutsideButton : YarvButton
{
    bool endsWriting;

    public override void OnPointerDown(PointerEvent e)
    {
        endsWriting = TextEntry.Active;
        base.OnPointerDown(e);
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!endsWriting)
            base.OnPointerClick(e);
    }
}
