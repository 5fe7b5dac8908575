using Engine;

namespace Yarv.SampleWorld;

/// <summary>Surfaces that tell what a finger does on them.</summary>
public static class TouchAreas
{
    /// <summary>Lies over what the player flicks; what happens then is bound to its four directions.</summary>
    public static UIFlickAction FlickArea(this Kit kit, Component parent, Place place) =>
        kit.Make<HitArea>(parent, "flicks", place).Add<UIFlickAction>();

    /// <summary>A sheet that hands over each step of a finger.</summary>
    public static DragCollider DragSheet(this Kit kit, Component parent, Place place, string picture = "ui/well")
    {
        var sheet = kit.Picture(parent, picture, place);
        sheet.HitTest = true;
        return sheet.Add<DragCollider>();
    }
}
