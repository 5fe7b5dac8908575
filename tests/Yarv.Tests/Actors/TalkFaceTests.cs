/*
 * Checks that a talking person's face ends up right, however its pictures arrive. The constructor
 * ships the body and a few pictures, Build makes a person and waits for its face, and a test then
 * makes its wishes and calls Await before it looks at the result. Eyes, mouth and overlay are
 * judged by the textures and parts that the person has in the end.
 */
using System;
using System.Linq;
using Dravik;
using Yarv;
using Yarv.Network;
using Yarv.Tests;

/// <summary>A talk's face whose pictures come late, out of order or not at all. Angry can't be had.</summary>
public sealed class TalkFaceTests : PanelTest
{
    const int Body = TalkBody.TemplateId;
    const int Person = TalkBody.TextureId;

    public TalkFaceTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        TalkBody.Ship();
        TalkBody.ShipMood("Normal");
        TalkBody.ShipMood("Joy");
        // The address is that of Angry, but the asset in it has another name. The load therefore
        // finds a bundle without the picture it wants.
        ShippedBundles.Add(AssetPath.Character.TalkFacialTexture.Of(Body, Person, "Angry") with { Name = "broken" }, TalkBody.Picture("broken"));
        ShippedBundles.Add(AssetPath.Character.TalkFacialReactionTexture.Of(Body, "blush"), TalkBody.Picture("blush"));
    }

    [Theory]
    [InlineData("Joy", "Joy")]
    [InlineData("Joy Normal", "Normal")]        // the second is there at once, the first comes later
    [InlineData("Joy Angry", "Normal")]         // the last wish fails and leaves the face as it was
    [InlineData("Angry Joy", "Joy")]
    public void The_last_wish_counts(string wishes, string shown)
    {
        var human = Build();
        var face = (TalkHumanFacialController)human.FacialController!;
        // No frame passes between the wishes, so the loads overlap and an earlier one may end
        // after a later one.
        foreach (var wish in wishes.Split(' '))
            face.ChangeEyeExpression(wish);
        Await([.. wishes.Split(' ').Select(static wish => AssetPath.Character.TalkFacialTexture.Of(Body, Person, wish))]);
        Assert.Equal(shown, human.MaterialPropertyBlock.Texture(BodyShader.EyeTex)!.Name);
        // Only the eyes were asked to change, so the mouth must keep its first picture.
        Assert.Equal("Normal", human.MaterialPropertyBlock.Texture(BodyShader.MouthTex)!.Name);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void An_overlay_that_comes_after_the_reset_stays_hidden(bool isReset, bool isHidden)
    {
        var human = Build();
        var face = (TalkHumanFacialController)human.FacialController!;
        // The overlay's part is shown only once its picture is there. A reset before that has to
        // outlast the late arrival.
        face.ChangeExpression("blush");
        if (isReset)
            face.ResetDefaultExpression();
        Await(AssetPath.Character.TalkFacialReactionTexture.Of(Body, "blush"));
        Assert.Equal(isHidden, Array.Find(human.ActiveListeners, part => part.Path.EndsWith("f_expression"))!.IsForcedDeactive);
    }

    [Fact]
    public void Eyes_of_two_colours_change_sides_with_the_person()
    {
        // Shipped again before Build, so that the person gets a part for each eye's colour.
        TalkBody.Ship(hasTwoColours: true);
        var person = Build();
        person.Setup();
        // Turning back to the left shows that the part hidden in between returns.
        foreach (var isLeft in (bool[])[true, false, true])
        {
            person.IsLeft = isLeft;
            person.OnUpdate();
            // Facing left shows the right eye's colour, facing right the left one's.
            Assert.Equal((isLeft, !isLeft), (IsShown(TalkBody.RightColour), IsShown(TalkBody.LeftColour)));
        }

        bool IsShown(string path) => Array.Find(person.ActiveListeners, part => part.Path == path)!.IsActiveSelf;
    }

    static TalkHumanBase Build()
    {
        Character? built = null;
        var entry = CharacterManager.I.EnqueueTalkHumanBuild(
            new TalkHumanBuilder(TalkBody.Person), TeamID.Character, character => built = character);
        // The face loads its own pictures after the person is built, so there are two waits. The
        // second may rely on built, which the callback has set by then.
        Until(() => !entry.IsProcessing);
        Until(() => built!.FacialController!.IsCompleteSetup);
        return (TalkHumanBase)built!;
    }

    /// <summary>Each picture is loaded once for all who want it, and whoever asked first hears first.</summary>
    static void Await(params AssetAddress[] pictures)
    {
        // Asks for the same picture again: when this request is answered, so are the face's
        // earlier ones. What it gets is released at once, as only the moment matters.
        foreach (var picture in pictures)
            Until(AssetManager.LoadAsync<Texture>(picture, static loaded => loaded.Release()));
        // Leaves the face some frames to act on what has arrived.
        Frames(3);
    }
}
