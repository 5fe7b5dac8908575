/*
 * Walks a player in and out of trigger areas of the schoolyard and watches what they show and
 * move. The constructor makes the running field and the button's template available before it
 * lands the player away from the spot. Spot builds an area at the origin and Stand moves the
 * player, at x 0 into it and at x -20 out of it; the effects follow over the next frames.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Spots of the schoolyard that the player walks into.</summary>
public sealed class SchoolAreaTests : PlayerTest
{
    readonly TestField field = new();
    readonly Schoolyard yard;

    public SchoolAreaTests()
    {
        IBattleScene.Running = field;
        Store("QuestDoorButton", Template<PanelAreaButton>("QuestDoorButton", panel => panel.Button = Part<YarvButton>(panel)));
        yard = new SceneObject("yard").Add<Schoolyard>();
        Land();
        Stand(-20);
    }

    public override void Dispose()
    {
        // The running scene is static and would otherwise reach into the next test.
        IBattleScene.Running = null;
        base.Dispose();
    }

    [Fact]
    public void The_button_of_a_spot_leads_on_and_goes_with_the_player()
    {
        var lamp = yard.KyouryokuLamp = new SceneObject("lamp").Add<SpriteRenderer>();
        // The lamp starts transparent, so its later alpha of 1 has to come from the spot.
        lamp.Colour = lamp.Colour.Faded(0);
        Spot<SchoolMulti>();
        Frames(5);
        Assert.Empty(UI.Panels);

        Stand(0);
        Until(() => UI.Panels.Count == 1);
        Until(() => lamp.Colour.A == 1);
        Stand(-20);
        Until(() => UI.Panels.Count == 0);
        Until(() => lamp.Colour.A == 0);

        Stand(0);
        Until(() => UI.Panels.Count == 1);
        UI.FindPanel<PanelAreaButton>()!.Button.OnClick.Invoke();
        // No frame passes after the click, so the click itself must take the button away.
        Assert.Empty(UI.Panels);
        Assert.Equal(["TeamQuestSerect"], field.Asked);
    }

    [Fact]
    public void The_door_opens_for_the_player_once_the_school_has_been_presented()
    {
        yard.QuestDoor = Spot<SchoolQuestDoor>();
        (yard.RightDoor, yard.LeftDoor) = (new SceneObject("right").Transform, new SceneObject("left").Transform);
        Stand(0);
        Until(() => UI.Panels.Count == 1);
        // The player stands in the spot for 60 frames and the door stays shut, as ProductionEnd
        // has not been called.
        Frames(60);
        Assert.Equal(0, yard.RightDoor.LocalAngles.Y);

        yard.ProductionEnd();
        // The player has not moved since, so the door must also open for someone who was already
        // there.
        Until(() => yard.RightDoor.LocalAngles.Y > 70);
        Stand(-20);
        Until(() => yard.RightDoor.LocalAngles.Y == 0);
    }

    T Spot<T>() where T : SchoolArea, new()
    {
        var spot = new SceneObject("spot").Add<T>();
        var area = spot.Add<BoxCollider2D>();
        (area.Size, area.Trigger, spot.TouchEventMask, spot.Schoolyard) = (new Vector2(6, 6), true, 1 << LayerID.PlayerCharacter, yard);
        return spot;
    }

    void Stand(float x) => Player.Transform.Position = new Vector3(x, 0, 0);
}
