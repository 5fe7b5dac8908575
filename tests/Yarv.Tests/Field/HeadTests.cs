/*
 * Builds a field with a single chip as ceiling and checks that a HeadCollider finds room to stand
 * up only away from it.
 */
using System.Numerics;

namespace Yarv.Tests;

public sealed class HeadTests : StageTest
{
    [Theory]
    [InlineData(5, true)]
    [InlineData(10, false)]
    public void Below_a_low_ceiling_nobody_can_stand_up(float x, bool isFree)
    {
        // Row 4, column 10. A head placed for 10 covers 10.1 to 10.9 and so lies within that
        // column; three units further on it is clear.
        StoreField(1, static data => data.Layers[0].GridChips[4 * Width + 10] = new ChipData(10, 1));
        UserManager.CreateObject().MyUser = new SceneObject("user").Add<MyUser>();
        Stage.SetField(Build(1), 1);
        var head = new SceneObject("head") { Layer = LayerID.PlayerCharacter }.Add<HeadCollider>();
        head.Add<Body2D>().Solid = false;
        var area = head.Add<BoxCollider2D>();
        (area.Size, area.Trigger) = (new Vector2(0.8f, 3), true);
        head.Transform.Position = new Vector3(x + 0.5f, 4, 0);
        Frames(5);
        Assert.Equal(isFree, head.CanStandUp);
        head.Transform.Position += 3 * Vector3.UnitX;
        Frames(5);
        Assert.True(head.CanStandUp);
    }
}
