using System.Numerics;
using Yarv;
using Yarv.WebAPI.Model;

public sealed class SearchRangeTests : EngineTest
{
    const int Rect = 0;
    const int Circle = 1;
    const int Sector = 2;

    /// <summary>The owner stands at the origin, the target is a unit wide and high. Sizes are in units, angles in degrees.</summary>
    [Theory]
    [InlineData(Rect, 3, 4, 2, 0, false, 3, 0, true)]
    [InlineData(Rect, 3, 4, 2, 0, false, -3, 0, true)]          // rectangles lie on both sides
    [InlineData(Rect, 0, 4, 2, 0, false, 2.5, 0, false)]        // touching isn't enough
    [InlineData(Circle, 3, 2, 0, 0, false, 3, 0, true)]
    [InlineData(Circle, 3, 2, 0, 0, false, -3, 0, false)]
    [InlineData(Circle, 3, 2, 0, 0, true, -3, 0, true)]
    [InlineData(Circle, 0, 2, 0, 0, false, 2.4, 0, true)]       // an edge is near enough
    [InlineData(Sector, 0, 5, 0, 90, false, 2, 2, true)]
    [InlineData(Sector, 0, 5, 0, 90, false, -2, 2, true)]       // and what is behind, mirrored
    [InlineData(Sector, 0, 5, 0, 90, false, 2, -2, false)]
    [InlineData(Sector, 0, 5, 250, 290, false, 0, -3, true)]    // straight below
    [InlineData(Sector, 0, 5, 300, 30, false, 3, 0, true)]      // across 0
    [InlineData(Sector, 0, 5, 300, 30, false, 0, 3, false)]
    [InlineData(Sector, 0, 5, 0, 360, false, 0, -3, true)]
    public void Targets_in_reach(int type, float offset, float width, float height, float chase, bool isLeft, float x, float y, bool isIn)
    {
        var owner = TestObject.Create(1, 1);
        owner.IsLeft = isLeft;
        var target = new SceneObject("target");
        target.Add<BoxCollider2D>().Size = Vector2.One;
        target.Transform.Position = new Vector3(x, y, 0);
        var range = new SearchRange();
        range.Setup(new MasterSkillRange
        {
            Type = type, OffsetX = Hundredths(offset), Width = Hundredths(width), Height = Hundredths(height), ChaseX = 100,
            ChaseY = type == Rect ? 100 : Hundredths(chase),
        }, 1);
        Assert.Equal(isIn, range.SearchContains(owner, target.Add<TestObject>()));
    }

    static int Hundredths(float value) => (int)(value * 100);
}
