/*
 * Tests a point of the field that brings in a character when told to talk and removes it when told
 * none. The constructor fills the tables, stores a template of the bird and sets the point up; Say
 * then plays the part of the server. Loading and leaving take several frames, so the tests wait
 * with Until, and a new word that arrives meanwhile has to win over the one under way.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.Tests;
using Yarv.WebAPI.Model;

/// <summary>Who lives at a point of the field comes and goes as the server says.</summary>
public sealed class InhabitantTests : PanelTest
{
    const int Bird = 30;
    const int Person = 7;

    readonly NPCPoint point;

    public InhabitantTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        // The lookup goes from the person to its base character and from there to the template
        // stored below, so the ids must agree. The scale is in percent: 150 becomes a BaseScale of
        // 1.5.
        MasterDataManager.I.MasterDataBaseCharas.Set([new() { Id = Bird, TemplateId = Bird, InitializeType = 1 }]);
        MasterDataManager.I.MasterNpcs.Set([new() { Id = Person, BaseCharacterId = Bird, Name = "bird", Scale = 150 }]);

        var template = SceneObject.Template("bird");
        template.Add<SkinnedRenderer>();
        template.Add<Animator>();
        template.Add<Body2D>();
        template.Add<BoxCollider2D>();
        template.Add<BirdCharacter>();
        ShippedBundles.Add(AssetPath.Character.Of(Bird), template);
        Store("NPCQuestBalloon", Template<NPCQuestBalloon>("NPCQuestBalloon", sign => sign.BalloonImage = Part<Image>(sign)));

        point = new SceneObject("point").Add<NPCPoint>();
        // The second number names the person, and the position is where the bird is expected to
        // stand, at (3, 2).
        point.SetupSaveData(new PlacementSaveData { Position = new Vector3(3, 2, 0), IntParams = [0, Person], Vector2Params = [new(4, 3)] });
    }

    static List<Character> Present => CharacterManager.I.GetAliveCharaList(TeamID.NPC);

    [Fact]
    public void Somebody_stays_as_long_as_the_last_word_says_so()
    {
        Say(PopupState.Talk);
        Until(() => point.AttachCharacter != null);
        var bird = point.AttachCharacter!;
        Assert.Equal((1.5f, new Vector2(3, 2), true), (bird.BaseScale, bird.GetPosition2D(), bird.IsLeft));
        Assert.Equal("bird", bird.GetName());

        Say(PopupState.None);
        Frames(10);
        // The bird is told to stay before it has gone. The 60 frames after that would reveal a
        // departure that was not called off, or a second bird put in its place.
        Say(PopupState.Talk);
        Frames(60);
        Assert.Same(bird, point.AttachCharacter);
        Assert.True(bird.IsVisible);

        Say(PopupState.None);
        Until(() => point.AttachCharacter == null);
        // The point lets go of the bird first; it takes one more frame until the manager no longer
        // lists it.
        Frame();
        Assert.Empty(Present);
    }

    [Fact]
    public void Whoever_is_called_off_on_the_way_never_comes()
    {
        Say(PopupState.Talk);
        // Comes before a single frame has passed, so the bird is still being fetched. If that
        // fetch were not called off, somebody would appear within the 60 frames.
        Say(PopupState.None);
        Frames(60);
        Assert.Empty(Present);

        // Being called off must not block the point for the next call.
        Say(PopupState.Talk);
        Until(() => point.AttachCharacter != null);
    }

    [Fact]
    public void A_point_can_have_its_own_way_to_stand()
    {
        var graph = new StateGraph("body");
        graph.State("Idle", "Idle");
        var character = TestCharacter.Create();
        var animator = character.AnimationController.MyCharacterAnimator!;
        animator.SetBaseControllerAsset(new ClipTable(graph));
        // Gives the state "Idle" a common clip, which is what plays as long as the point has no
        // action of its own.
        animator.Attach("Idle", new Clip("stand", 1, loops: true), isCommon: true);
        animator.OverrideCommon();

        point.AttachIdleAnimation(character);
        Assert.Equal("stand", animator.LatestClip!.Name);
        point.NpcAction = new ClipWithHierarchyVisible { Clip = new Clip("wave", 2, loops: true) };
        point.AttachIdleAnimation(character);
        Assert.Equal("wave", animator.LatestClip!.Name);
    }

    void Say(PopupState state) => point.UpdateNpc(new NpcPopup { NpcId = Person, PopupState = state });
}
