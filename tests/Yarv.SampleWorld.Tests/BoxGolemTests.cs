/*
 * Builds the golem from its figure and checks which of its arm parts are drawn in each mood. A
 * part is hidden by zeros in its stretch of the triangle list, so the test reads the visible parts
 * from there. It goes from calm to angry and then to the clone made for a fight.
 */
using System;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld.Tests;

/// <summary>The golem of parcels in its own body.</summary>
public sealed class BoxGolemTests : EngineTest
{
    public BoxGolemTests()
    {
        LayerID.Setup();
        SortingLayerID.Setup();
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        VistrelDataManager.CreateObject();
        CharacterManager.CreateObject();
    }

    [Fact]
    public void No_hand_is_seen_without_its_arm_and_none_in_two_looks()
    {
        // Every picture is plain white, since only the triangles are looked at.
        var figure = MonsterCast.Find(Beasts.Golem).Build(painter: static (_, _) => Texture.White);
        var made = figure.Template.Add<Golem>();
        // The template has to be complete before it is instantiated, because the golem is a copy
        // of it.
        BeastContent.Complete(made, figure);
        var golem = EngineObject.Instantiate(figure.Template).Get<Golem>()!;
        golem.SyncId = golem.Id;
        golem.DataSet.Setup(new MasterBaseCharacter(), null);
        (golem.MaxHp, golem.Hp) = (100, 100);
        golem.AddController<BattleAIController>();
        CharacterManager.I.SetTeamId(TeamID.Enemy, golem);
        golem.Setup();

        Assert.Equal("arm0 arm0/Break arm1 arm1/Break", Arms());        // nobody sits there, and the upper ones wait for its anger
        golem.ChangeAngryMode();
        golem.SetUpChargeState();
        Assert.Equal("arm0 arm0/Break arm1 arm1/Break arm2 arm2/Break arm3 arm3/Break", Arms());

        // Arms reads the variable golem, not the object it first held, so from here on it looks at
        // the clone.
        golem = (Golem)CharacterCamera.CreateCharacterClone(golem);        // with which a fight begins
        Assert.Equal("arm0 arm0/Open arm1 arm1/Open", Arms());

        string Arms()
        {
            // The triangles are only looked at after a late update, in which the golem shows its
            // present state.
            golem.OnLateUpdate();
            // One index other than 0 is enough for a part to count as seen.
            var seen = figure.Parts.Where(part => golem.Triangles.AsSpan(part.Start, part.Indices.Length).ContainsAnyExcept(0));
            return string.Join(' ', seen.Select(part => part.Name.Replace("Body/", "")).Where(name => name.StartsWith("arm")).Order(StringComparer.Ordinal));
        }
    }
}
