using System.IO;
using System.Linq;

namespace Yarv.SampleWorld.Tests;

public sealed class SceneryTests : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("scenery").FullName;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>The view grows until it shows all of the room while the boss is far from the player.</summary>
    [Fact]
    public void What_lies_behind_a_boss_reaches_up_to_the_top_of_the_room()
    {
        var cache = new BuildCache(folder);
        Assert.All(FieldPlans.All.Where(static plan => plan.Field.Type == FieldTypes.Boss), plan =>
        {
            var wall = SceneryContent.Build(cache, plan.Field.Name, plan.Scenery).Get<BGLayerObject>(Scope.Children)!;
            Assert.InRange(plan.Field.Height, 1, wall.VisibleArea.Top - wall.VisibleStartPosition.Y);
        });
    }
}
