/*
 * Registers what talks need to show people: one shared body, the clips and states that move it,
 * and pictures for each person. AddBody and AddMoves store everything under the one Id, while
 * AddTo stores body and face pictures under Id and person together. People thus differ by their
 * textures alone.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>People as talks show them: one larger body, and for each person a picture of the body and one for every mood of the face.</summary>
static class TalkContent
{
    const int Id = BaseCharacters.Human;

    public static void AddTo(WorldBuilder world, IEnumerable<(int Id, Look Look)> people)
    {
        AddBody(world);
        AddMoves(world);
        foreach (var (person, body, faces) in people.AsParallel().AsOrdered().Select(person => (
                     person.Id, world.Cache.Texture($"{person.Look} talk", () => HumanSheet.Talk.Paint(person.Look)),
                     Enum.GetValues<Mood>().Select(mood => (
                         Mood: mood, Picture: world.Cache.Texture($"{person.Look} {mood}", () => FaceSheet.Paint(person.Look, mood)))).ToArray())))
        {
            // Pictures are painted or fetched from the cache on several threads, but added here by
            // one, in the order of the people.
            world.Add(AssetPath.Character.BodyTexture.Of(Id, person, isTalk: true), body);
            foreach (var (mood, picture) in faces)
                world.Add(AssetPath.Character.TalkFacialTexture.Of(Id, person, $"{mood}"), picture);
        }

        // Blush and gloom are stored without a person, so all share them.
        foreach (var expression in new[] { FaceSheet.PaintBlush(), FaceSheet.PaintGloom() })
            world.Add(AssetPath.Character.TalkFacialReactionTexture.Of(Id, expression.Name), expression);
    }

    static void AddBody(WorldBuilder world)
    {
        // One look serves to build the body for everybody; the pictures of each person go on it.
        var figure = HumanBody.BuildTalk(Cast.Hinata);
        var human = figure.Template.Add<TalkHuman>();
        human.ActiveListenersData = HumanParts.Table(figure.Parts);
        // Fails at once if the table has no part at this path.
        Array.Find(human.ActiveListenersData.DataList, part => part.Path == TalkParts.ExpressionPath)!.IsForcedDeactive = true;
        human.ActiveListenerPresetIdsData = HumanParts.Groups(human.ActiveListenersData);
        world.Add(AssetPath.Character.Of(Id, isTalk: true), figure.Template);
    }

    static void AddMoves(WorldBuilder world)
    {
        var graph = new StateGraph("talk").Switch("IsEndAction");
        graph.State("Idle").With(new ActivateSyncClip());
        graph.State("Wave").With(new ActivateSyncClip()).To("Idle", 0.2f).After(2);
        graph.State("Happy").With(new ActivateSyncClip());
        // Stays until IsEndAction is set, whereas Wave goes back to Idle by itself after 2.
        graph.State("Action", "ActionBase").With(new ActivateSyncClip()).To("Idle", 0.2f).When("IsEndAction");
        // Each clip replaces the one of its own name.
        var pairs = HumanMotions.Front
            .Select(clip => new HumanCommonAnimationInfo.AnimationPair { ReplaceTargetClipName = clip.Name, ClipName = clip.Name }).ToArray();
        var file = $"{HumanBase.GetCommonAnimeInfoFileName(Id)}_talk";
        world.Add(
            AssetPath.CommonAnimationInfo.Of($"{Id:D8}_talk", file),
            new HumanCommonAnimationInfo { Controller = new ClipTable(graph), Pairs = pairs, IsTalk = true });
        var anybody = new CharacterDataSet { TemplateId = Id };
        // Pairs and clips are matched by position, which works because both come from Front in the
        // same order.
        foreach (var (pair, clip) in pairs.Zip(HumanMotions.Front))
            world.Add(pair.ClipOf(WeaponType.None, true, anybody), new ClipWithHierarchyVisible { Clip = clip });
    }
}
