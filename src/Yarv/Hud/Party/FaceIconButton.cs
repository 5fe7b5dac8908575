using Dravik;
using Engine;

namespace Yarv;

/// <summary>The face of who is played. While it is held, the party stands around it, and the finger can go on to who shall take over.</summary>
public sealed class FaceIconButton : BehaviourBase, IPress, IDrag
{
    [Stored] public DeckInfo DeckInfo;

    /// <summary>Seconds in which the party appears.</summary>
    [Stored] public float MoveSpeed = 0.05f;

    bool isView;

    public void OnPointerDown(PointerEvent e)
    {
        if (InputManager.I.IsLocked)
            return;
        DeckInfo.Init();
        Show(true);
    }

    public void OnPointerUp(PointerEvent e) => Show(false);

    public void OnBeginDrag(PointerEvent e)
    {
    }

    public void OnDrag(PointerEvent e)
    {
        var way = e.PositionIn(Transform);
        if (!isView || way.Length() <= DeckInfo.DragDistance)
            return;
        if (DeckInfo.FindCharacter(way) is { } chara && LocalPlayer.User() is { } user)
            user.OnSelectChangeCharacter(chara);
        Show(false);
    }

    public void OnEndDrag(PointerEvent e)
    {
    }

    protected override void OnDisabled() => Show(false);

    void Show(bool value)
    {
        if (value == isView)
            return;
        isView = value;
        DeckInfo.Transform.ScaleTo(value ? 1 : 0, MoveSpeed);
    }
}
