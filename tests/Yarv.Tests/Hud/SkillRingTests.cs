/*
 * Checks which finger positions choose an icon on the ring. Direction from the centre decides,
 * together with a least distance, so a finger far outside the ring still counts.
 */
using System;
using System.Numerics;

namespace Yarv.Tests;

public sealed class SkillRingTests : EngineTest
{
    const float Radius = 100;

    /// <param name="angle">Of the icon: 0 is up, 90 left.</param>
    /// <param name="x">From where the finger went down, as <paramref name="y"/>.</param>
    [Theory]
    [InlineData(0, 0, 100, true)]
    [InlineData(0, 25, 100, true)]
    [InlineData(0, 30, 100, false)]
    [InlineData(0, 0, 49, false)]
    [InlineData(0, 0, 400, true)]
    [InlineData(0, 0, 0, false)]
    [InlineData(90, -100, 0, true)]
    [InlineData(90, 100, 0, false)]
    [InlineData(-90, 100, 0, true)]
    [InlineData(48, -74, 67, true)]
    [InlineData(-48, 74, 67, true)]
    public void The_finger_chooses_the_icon_that_it_points_at(float angle, float x, float y, bool isChosen)
    {
        LongTapButtons.RadiusSqrMag = Radius * Radius;
        var icon = new SceneObject("icon").Add<Icon>();
        (icon.RotateRoot, icon.IconTransform) = (new SceneObject("arm").MakeRect(), new SceneObject("picture").MakeRect());
        // For an icon at 0, a finger at (25, 100) is about 14 degrees off and chooses it, while
        // (30, 100) is about 17 off and doesn't. With a radius of 100 a distance of 49 is too
        // near. At 48 degrees, (-74, 67) points almost straight at the icon.
        icon.SetupAngle(angle);
        var centre = new Vector2(300, 500);
        Assert.Equal(isChosen, icon.IsHovered(centre, centre + new Vector2(x, y)));
    }

    sealed class Icon : DabpadIcon
    {
        /// <summary>
        /// Pointing must not select, so a call to this fails the test.
        /// </summary>
        public override void OnSelect() => throw new InvalidOperationException();
    }
}
