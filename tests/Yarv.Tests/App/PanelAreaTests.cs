/*
 * Drags the area by a share of the screen height, lets go and expects it to settle on a whole
 * page.
 */
using System.Numerics;

namespace Yarv.Tests;

public sealed class PanelAreaTests : PanelTest
{
    /// <summary>
    /// -0.6 goes to page -1, while -9 is held at -2 and 0.8 at 0, the two ends.
    /// </summary>
    [Theory]
    [InlineData(-0.4f, 0)]
    [InlineData(-0.6f, -1)]
    [InlineData(-1.6f, -2)]
    [InlineData(-9, -2)]
    [InlineData(0.8f, 0)]
    public void A_drag_ends_at_the_nearest_page(float screens, int page)
    {
        var template = SceneObject.Template("area").Add<PanelArea>();
        template.Area = new SceneObject("pages", template.Transform).MakeRect();
        template.SwipeArea = template.Add<PointerDragHandler>();
        var panel = EngineObject.Instantiate(template);
        panel.OnDrag(new Vector2(30, screens * Screen.Height));
        panel.OnDragEnd();
        Frames(20);
        Assert.Equal(new Vector3(0, page * UI.ScreenHeight, 0), panel.Area.LocalPosition);
    }
}
