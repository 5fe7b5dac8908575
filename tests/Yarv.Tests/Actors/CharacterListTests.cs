/*
 * Checks in which of the manager's lists, living or dead and per team, a character stands after
 * dying, reviving, changing teams or being removed. Each test starts with one living character in
 * the NPC team. Deaths and removals are followed by a frame before the lists are counted.
 */
using Yarv;
using Yarv.Tests;

/// <summary>Where the manager keeps its characters.</summary>
public sealed class CharacterListTests : PanelTest
{
    readonly TestCharacter character;

    public CharacterListTests()
    {
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        character = TestCharacter.Create();
        character.TeamId = TeamID.NPC;
    }

    static CharacterManager Manager => CharacterManager.I;

    [Fact]
    public void The_dead_leave_the_living_and_may_come_back_in_the_same_frame()
    {
        character.PreDeath();
        // PreDeath alone moves nobody; the character changes lists when the frame runs.
        Assert.Contains(character, Manager.GetAliveCharaList(TeamID.NPC));
        Frame();
        Assert.Equal((0, 1), Count(TeamID.NPC));

        character.Revive(true);
        Frame();
        Assert.Equal((1, 0), Count(TeamID.NPC));

        character.Hp = 0;
        character.PreDeath();
        // Death and revival fall into one frame, so the pending death must not move the revived
        // character, whose life is full again.
        character.Revive(true);
        Frame();
        Assert.Empty(Logged);
        Assert.Equal((1, 0, character.MaxHp), (Count(TeamID.NPC).Alive, Count(TeamID.NPC).Dead, character.Hp));
    }

    [Fact]
    public void Somebody_is_in_one_team_at_a_time_and_gone_for_good()
    {
        Manager.SetTeamId(TeamID.Enemy, character);
        Assert.Equal(((0, 0), (1, 0)), (Count(TeamID.NPC), Count(TeamID.Enemy)));

        character.PreDeath();
        Manager.InvalidateCharacter(character);
        // Removing a dying character twice before the frame has run must do no harm and log
        // nothing.
        Manager.InvalidateCharacter(character);
        Frames(2);
        Assert.Equal((0, 0), Count(TeamID.Enemy));
        // The reference itself is still set; the comparison is true because the object has been
        // destroyed.
        Assert.True(character == null);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Whoever_is_destroyed_with_a_screen_is_forgotten()
    {
        Manager.SetTeamId(TeamID.NPC, character);
        // Destroyed without a word to the manager, which has to drop it from its lists by itself.
        Engine.EngineObject.Destroy(character.Object);
        Frame();
        Assert.Equal((0, 0), Count(TeamID.NPC));
        Assert.Empty(Logged);
    }

    static (int Alive, int Dead) Count(int team) => (Manager.GetAliveCharaList(team).Count, Manager.GetDeadCharacterList(team).Count);
}
