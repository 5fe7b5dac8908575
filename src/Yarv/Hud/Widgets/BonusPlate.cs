using Engine;

namespace Yarv;

/// <summary>One thing that an event gives: its sign, and beside it what it does.</summary>
public sealed class BonusPlate : Component
{
    [Stored] public Image ImageBackground;
    [Stored] public LoadAsyncImage Icon;
    [Stored] public Label TextDesc;

    int iconId;

    public RectTransform Rect => (RectTransform)Transform;

    public void Setup(bool isIconOnly, int id, string desc)
    {
        if (id != iconId)
            Icon.LoadAsync(AssetPath.SkillInfoIcon.Of(id));
        iconId = id;
        ImageBackground.Object.Active = TextDesc.Object.Active = !isIconOnly;
        TextDesc.Text = desc;
    }
}
