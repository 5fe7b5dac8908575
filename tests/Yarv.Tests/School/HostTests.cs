/*
 * Checks that a character made for a screen does not outlive it. The constructor sets up the
 * managers and the data of one person; the test runs the screen's Welcome coroutine and destroys
 * the screen, either after two frames or once the character is visible.
 */
using Yarv.Network;

namespace Yarv.Tests;

/// <summary>Who welcomes the player in a screen of the school.</summary>
public sealed class HostTests : PanelTest
{
    public HostTests()
    {
        MasterDataManager.CreateObject().MasterDataBaseCharas.Set([TalkBody.Person]);
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        TalkBody.Ship();
        TalkBody.ShipMood("Normal");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_host_leaves_with_the_screen_also_while_it_is_only_being_built(bool hasEntered)
    {
        var screen = UI.CreatePanelToMain<HostScreen>(Template<HostScreen>("Screen", panel => panel.CharacterRoot = Part<Image>(panel).RectTransform))!;
        screen.Open();
        screen.Run(screen.Welcome());
        Frames(2);
        if (hasEntered)
            Until(() => screen.Get<TalkHuman>(Scope.Children) is { IsVisible: true });

        UI.DestroyPanel(screen);
        // A build that was still under way gets time to end here, so a character delivered late
        // would be found by the checks below.
        Frames(60);
        Assert.Empty(CharacterManager.I.GetAliveCharaList(TeamID.Character));
        Assert.Null(CharacterManager.I.Get<TalkHuman>(Scope.Children));
        Assert.True(CharacterManager.I.IsIdleHumanBuilder());
    }

    sealed class HostScreen : PanelSceneBase
    {
        protected override int CharacterId => TalkBody.Person.Id;

        protected override float CharacterScale => 100;

        public System.Collections.IEnumerator Welcome() => CreateCharacter();
    }
}
