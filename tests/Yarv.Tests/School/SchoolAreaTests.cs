using System.Numerics;

namespace Yarv.Tests;

/// <summary>Spots of the schoolyard that the player walks into.</summary>
public sealed class SchoolAreaTests : PlayerTest
{
    readonly TestField field = new();

    public SchoolAreaTests()
    {
        IBattleScene.Running = field;
        Store("QuestDoorButton", Template<PanelAreaButton>("QuestDoorButton", panel => panel.Button = Part<YarvButton>(panel)));
        Land();
        Stand(-20);
    }

    public override void Dispose()
    {
        IBattleScene.Running = null;
        base.Dispose();
    }

    [Fact]
    public void The_button_of_a_spot_leads_on_and_goes_with_the_player()
    {
        var yard = new SceneObject("yard").Add<Schoolyard>();
        var lamp = yard.KyouryokuLamp = new SceneObject("lamp").Add<SpriteRenderer>();
        lamp.Colour = lamp.Colour.Faded(0);
        var spot = new SceneObject("spot").Add<SchoolMulti>();
        var area = spot.Add<BoxCollider2D>();
        (area.Size, area.Trigger, spot.TouchEventMask, spot.Schoolyard) = (new Vector2(6, 6), true, 1 << LayerID.PlayerCharacter, yard);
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
        Assert.Empty(UI.Panels);
        Assert.Equal(["TeamQuestSerect"], field.Asked);
    }

    void Stand(float x) => Player.Transform.Position = new Vector3(x, 0, 0);
}
