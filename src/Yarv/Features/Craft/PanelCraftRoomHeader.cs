using Engine;

namespace Yarv;

/// <summary>Names the part of the craft room in which the player is. It slides out for moments that need the whole stage.</summary>
public sealed class PanelCraftRoomHeader : PanelBase
{
    const float HiddenY = 200;
    const double SlideTime = 0.25;

    /// <summary>The room itself, which is also the title of searches; then in the order of <see cref="PanelCraftRoom.CraftListType"/>.</summary>
    [Stored] public SceneObject[] Titles = [];

    public void Show(PanelCraftRoom.CraftListType type)
    {
        for (var i = 0; i < Titles.Length; i++)
            Titles[i].Active = i == (type == PanelCraftRoom.CraftListType.Search ? 0 : (int)type);
        Open();
    }

    protected override Tween CreateOpenTween() => MyRectTransform.AnchorTo(Axis.Y, 0, SlideTime);

    protected override Tween CreateCloseTween() => MyRectTransform.AnchorTo(Axis.Y, HiddenY, SlideTime);
}
