/*
 * Checks how a placed object's rectangle is rounded to whole units, and how an event of the room
 * becomes save data. Each test builds what it needs and shares no state with the other.
 */
using System.Collections;
using System.Numerics;
using Yarv;
using Yarv.Proto.Game2room;

public sealed class PlacementTests : EngineTest
{
    /// <summary>
    /// In the first row x spans 10.4 − 2 = 8.4 to 12.4, so the corner goes to 8 and the width is 4;
    /// y starts at 2.6 and goes to 3. In the second the corner 0.5, 0.5 goes to 0, 0.
    /// </summary>
    [Theory]
    [InlineData(10.4f, 2.6f, -2, 1, "8 3 4 3")]     // mirrored objects are as large as others
    [InlineData(1.5f, 0.5f, 1, 1, "0 0 2 3")]       // halves go to the even number
    public void An_object_covers_whole_units(float x, float y, float scaleX, float scaleY, string expected)
    {
        var placed = new SceneObject("placed").Add<PlacementBehaviour>();
        placed.DrawRect = new Rect(-1, 0, 2, 3);
        placed.Transform.LocalPosition = new Vector3(x, y, 0);
        placed.Transform.LocalScale = new Vector3(scaleX, scaleY, 1);
        var rect = placed.ValidateRect;
        Assert.Equal(expected, $"{rect.X} {rect.Y} {rect.Width} {rect.Height}");
    }

    [Fact]
    public void A_record_of_the_room_is_taken_whole_or_not_at_all()
    {
        var sent = new FieldObjectEvent
        {
            Name = "Rope", TypeName = "Rope", SyncId = 7, Pos = [1, 2, 3], Rot = [0, 0, 0, 1], Scale = [1, 1, 1],
            FloatParams = [4, 5], BoolParams = new BitArray([true, false, true]), Vector2Params = [new TqxVector2 { X = 1, Y = 2 }],
        };
        var data = new PlacementSaveData();
        Assert.True(data.FormatSaveDataFromFieldObjectEvent(sent));
        // Two floats were sent, so index 2 lies past the end and gives the fallback 9.
        Assert.Equal((new Vector3(1, 2, 3), true, 5f, 9f), (data.Position, data.IsSync, data.GetFloatParam(1), data.GetFloatParam(2, 9)));
        Assert.Equal([true, false, true], data.BooleanParams);

        // Two numbers are too few for a scale.
        sent.Scale.RemoveAt(2);
        var former = new PlacementSaveData();
        Assert.False(former.FormatSaveDataFromFieldObjectEvent(sent));
        Assert.Equal(("", false), (former.Name, former.IsSync));
    }
}
