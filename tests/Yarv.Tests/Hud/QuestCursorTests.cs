/*
 * Checks that a tapped quest cursor flies to its target and is switched off there.
 */
using System.Numerics;

namespace Yarv.Tests;

public sealed class QuestCursorTests : EngineTest
{
    [Fact]
    public void A_tapped_cursor_is_gone_once_it_has_flown_to_its_button()
    {
        var template = SceneObject.Template("cursor").MakeRect().Add<QuestCursor>();
        (template.TargetIcon, template.NaviCursor, template.Button) = (Part<Image>(), Part<Image>(), template.Add<YarvButton>());
        var cursor = EngineObject.Instantiate(template, new SceneObject("screen").Transform);
        var hasArrived = false;
        // Closing gives back the flight, or null if there is none; then hasArrived would stay
        // false and the test fail.
        cursor.OnClickFunc = () => cursor.CloseCursor(Vector3.UnitX)?.OnComplete(() => hasArrived = true);
        cursor.OnClick();
        Frames(30);
        // The cursor is inactive, not destroyed, so its final place can still be read.
        Assert.Equal((true, false, Vector3.UnitX), (hasArrived, cursor.Object.Active, cursor.Transform.Position));

        T Part<T>() where T : Component, new() => new SceneObject("part", template.Transform).MakeRect().Add<T>();
    }
}
