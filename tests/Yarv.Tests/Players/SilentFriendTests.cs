/*
 * Checks what becomes of another player's character when no more news of it arrives. The
 * constructor creates the managers, gives the friend a character with a NetworkController and lets
 * the setup run to its end. The test then sets a state and only lets time pass.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Another player of whom nothing is heard any more.</summary>
public sealed class SilentFriendTests : PanelTest
{
    readonly NetworkUser friend;

    public SilentFriendTests()
    {
        Network.MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
        UserManager.CreateObject();
        friend = new SceneObject("friend").Add<NetworkUser>();
        friend.MainChara = TestCharacter.Create(CharacterControlType.OtherUser);
        friend.MainChara.AddController<NetworkController>();
        var setup = friend.Run(friend.SetupAsync(new User()));
        Until(() => setup.Ended);
    }

    /// <summary>
    /// With 100 HP a fishing character falls back to Idle, while one with 0 HP must stay Dying.
    /// </summary>
    [Theory]
    [InlineData(100, CharacterStateType.Idle)]
    [InlineData(0, CharacterStateType.Dying)]
    public void Whoever_has_gone_while_fishing_stands_there_after_a_while_but_nobody_gets_up(int hp, CharacterStateType expected)
    {
        friend.MainChara.Hp = hp;
        friend.MainChara.SetState(hp > 0 ? CharacterStateType.Fishing : CharacterStateType.Dying);
        // Sixteen seconds go by in steps of 0.1, with no message for the friend in between.
        for (var end = Clock.Time + 16; Clock.Time < end;)
            Frame(0.1);
        Assert.Equal(expected, friend.MainChara.CurrentStateType);
        Assert.Empty(Logged);
    }
}
