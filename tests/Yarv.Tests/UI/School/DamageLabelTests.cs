/*
 * Checks which characters' damage numbers reach the label panel, and where they rise. Each case
 * asks for a number before and after the panel exists, then reads the places that NumberPanel
 * kept.
 */
using System.Numerics;
using Engine;

namespace Yarv.Tests;

public sealed class DamageLabelTests : PanelTest
{
    readonly TestField field = new();

    public DamageLabelTests()
    {
        IBattleScene.Running = field;
        Store("PanelLabelDamage", Template<NumberPanel>("PanelLabelDamage"));
    }

    /// <summary>
    /// Running is static, so it is cleared here lest the next test find this field.
    /// </summary>
    public override void Dispose()
    {
        IBattleScene.Running = null;
        base.Dispose();
    }

    [Theory]
    [InlineData("main", false, 1)]
    [InlineData("friend", false, 0)]
    [InlineData("enemy", false, 1)]
    [InlineData("main", true, 1)]
    [InlineData("enemy", true, 0)]
    public void Numbers_rise_only_from_those_who_matter_to_the_player(string who, bool isInEvent, int numbers)
    {
        var target = new Target(who == "main", who != "enemy", who == "enemy" ? new Vector3(3, 4, 0) : null);
        // There is no panel yet, so this number must be lost; were it kept for later, "main" would
        // count 2 instead of 1.
        UI.InstantiateLabelDamage<Label>(target, _ => { });
        UI.CreatePanelDamageLabel();
        Until(() => UI.PanelLabelDamage != null);
        field.IsInEvent = isInEvent;
        UI.InstantiateLabelDamage<Label>(target, _ => { });

        var places = ((NumberPanel)UI.PanelLabelDamage!).Places;
        // Assert.All passes on an empty list, so the count has to be checked on its own.
        Assert.Equal(numbers, places.Count);
        // The enemy's number starts from its hit position, at a height of 4.06; the others have
        // none and start from the balloon, at 2.06.
        var start = target.HitPosition ?? target.BalloonPositionUI;
        Assert.All(places, place => Assert.True(place.Y == start.Y + 0.06f && System.MathF.Abs(place.X - start.X) <= 0.051f));
    }

    sealed record Target(bool IsMainCharacter, bool IsOwnCharacter, Vector3? HitPosition) : IDamageTarget
    {
        public Vector3 BalloonPositionUI => new(1, 2, 0);
    }
}
