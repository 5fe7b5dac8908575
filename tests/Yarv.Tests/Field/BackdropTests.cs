/*
 * Checks how one backdrop gives way to the next. The constructor puts a bundle for each of two
 * pictures in place, Go asks the stage for one of them, and Pictures reads from the children of
 * FieldRoot what could be drawn at that moment.
 */
using System;
using System.Linq;

namespace Yarv.Tests;

public sealed class BackdropTests : StageTest
{
    public BackdropTests()
    {
        foreach (var name in (string[])["hills", "woods"])
        {
            var picture = new Texture(name, 1, 1);
            var backdrop = Template<BGObject>(name);
            backdrop.Add<SpriteRenderer>().Sprite = new Sprite(picture);
            var names = AssetPath.FieldData.BackGround;
            // The place in the list is the id: hills 1, woods 2. No bundle is made for 0, so Go(0)
            // leaves nothing.
            var id = Array.IndexOf(["none", "hills", "woods"], name);
            var content = new BundleWriter();
            content.Add(name + ".png", picture);
            content.Add(name, backdrop.Get<SpriteRenderer>()!.Sprite!);
            content.Add(names.GetAssetName(id, 0), backdrop);
            ShippedBundles.Add(names.GetAssetBundleName(id, 0), content);
        }
    }

    BackGroundManager Backdrops => Stage.BackGroundManager;

    /// <summary>Those that can be drawn, in the order in which they came.</summary>
    string Pictures => string.Join(' ', Stage.FieldRoot.Children.Select(static backdrop => backdrop.Get<SpriteRenderer>()!.Sprite)
        .Select(static sprite => sprite == null || sprite.Texture == null ? "blank" : sprite.Texture.Name));

    [Fact]
    public void A_backdrop_keeps_its_picture_until_it_has_faded()
    {
        Go(1);
        Until(() => Pictures == "hills");
        Pass(1.5);

        Go(2);
        Until(() => Stage.FieldRoot.ChildCount == 2);
        Frames(10);
        // Both stand there while the old one fades. Had its texture been let go too early, "blank"
        // would be in its place.
        Assert.Equal("hills woods", Pictures);
        Pass(1.5);
        Assert.Equal("woods", Pictures);
        Stage.SetBackGroundActive(false);
        Assert.False(Stage.FieldRoot.Children.Single().Object.Active);

        Go(0);
        Pass(1.5);
        Assert.Equal("", Pictures);
    }

    void Go(int location)
    {
        // The request comes first and the update then acts on it; the picture itself may come
        // frames later, which is why the test waits with Until.
        Stage.SetBackGround(location, location, 0, default);
        Backdrops.UpdateBGObject(1);
    }
}
