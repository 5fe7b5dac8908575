/*
 * Checks how a field drawn as text gets its chips, and how FieldChecks refuses faulty fields. Plan
 * draws a small room whose top line a test may replace. One test asks that room for the picture at
 * a cell; the other two hand broken plans to FieldChecks.Refuse and look for the problem in the
 * message of the WorldException.
 */
namespace Yarv.SampleWorld.Tests;

public sealed class FieldPlanTests
{
    /// <summary>A closed room, 60 wide, with a hill of two steps, a floor over it, and a pit.</summary>
    static FieldPlan Plan(string above = "  @") => new(BackstagePlan.Field, $"""
        {above}
                 ===
            /##\
           /####\   ##
        ############################  ##############################
        """)
    {
        Scenery = [],
        Depth = 0,
    };

    /// <summary>
    /// x counts from the left and y from below. The last line of the drawing is y = 4, so the
    /// platform's line is 7 and the replaceable one 8. The upper "/" stands in column 4 of the line
    /// for y = 6, hence slope_up at (4, 6), with slope_up_below under it at (4, 5).
    /// </summary>
    [Theory]
    [InlineData(20, 4, "top")]
    [InlineData(0, 20, "wall_right_0")]        // the room is closed up to its top
    [InlineData(3, 5, "slope_up")]
    [InlineData(4, 5, "slope_up_below")]
    [InlineData(4, 6, "slope_up")]
    [InlineData(5, 6, "top")]
    [InlineData(8, 5, "slope_down")]
    [InlineData(7, 5, "slope_down_below")]
    [InlineData(12, 5, "top_left")]
    [InlineData(13, 5, "top_right")]
    [InlineData(12, 4, "inside_0")]
    [InlineData(27, 2, "wall_right_2")]        // the pit goes on below
    [InlineData(30, 0, "wall_left_4")]
    [InlineData(9, 7, "platform_left")]
    [InlineData(10, 7, "platform")]
    [InlineData(28, 3, null)]
    [InlineData(20, 9, null)]
    public void Chips_fit_their_neighbours(int x, int y, string? picture) => Assert.Equal(picture, Plan().KindAt(x, y)?.Picture);

    /// <summary>
    /// The e stands in column 17 of the top line, so its middle is 17.5 and its height 8, with
    /// nothing under it.
    /// </summary>
    [Theory]
    [InlineData("", "there is no @, where lost players come back.")]
    [InlineData("  @ ?", "the letter ? means nothing.")]
    [InlineData("  @              e", "enemy 2010 has no ground at <17.5, 8>.")]
    [InlineData("  @ f", "the letter f asks for the picture prop/poppies, which isn't there.")]
    public void Faults_are_named(string above, string problem)
    {
        var plan = Plan(above);
        // Both letters get a meaning in each case, so e can fail only for its place and f only for
        // its picture, while ? stays unknown.
        plan.Enemies['e'] = (Eraser.Number, 1);
        plan.Props['f'] = "prop/poppies";
        var refusal = Assert.Throws<WorldException>(() => FieldChecks.Refuse([plan]));
        Assert.Contains(problem, refusal.Message);
    }

    /// <summary>
    /// Field 104 ends at 380. Beginning at 400 leaves a gap of 20, 360 overlaps by 20, and 380
    /// touches, so that the last case fails for its look alone.
    /// </summary>
    [Theory]
    [InlineData(400, 3, "Field 105 しおり原: it begins at 400, but Field 104 えんぴつの森 before it ends at 380.")]
    [InlineData(360, 3, "Field 105 しおり原: it begins at 360, but Field 104 えんぴつの森 before it ends at 380.")]
    [InlineData(380, 2, "Field 105 しおり原: Field 103 すいさい池 has Look 2 of Location 10, too.")]
    public void Neighbours_touch_and_look_different(int x, int look, string problem)
    {
        // The copy keeps the Location of the pond, so only Look can tell the two apart. The row of
        // # below is as wide as the field.
        var field = PondPlan.Field with { Id = 105, Name = "しおり原", X = x, Width = 60, Look = look };
        var refusal = Assert.Throws<WorldException>(() => FieldChecks.Refuse([.. FieldPlans.All, new(field, new string('#', 60)) { Scenery = [] }]));
        Assert.Contains(problem, refusal.Message);
    }
}
