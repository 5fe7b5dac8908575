/*
 * Checks that whoever opens the unlock panel for a recipe hears "ready" and then "closed", once
 * each, whether or not the bundle holds the panel's template. Both callbacks write to one list, so
 * their order and number can be compared together.
 */
using System.Collections.Generic;

namespace Yarv.Tests;

public sealed class UnlockTests : PlayerTest
{
    readonly List<string> told = [];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_presents_something_new_goes_on_though_it_can_not_be_shown(bool hasTemplate)
    {
        var (bundle, content) = (AssetPath.UI.GetTemplateAssetBundleName("PanelUnlockCharacter"), new BundleWriter());
        if (hasTemplate)
        {
            var colours = new CharacterBaseColorSetting { Name = "colours" };
            // The panel refers to this asset, so it goes into the same bundle under a name of its
            // own.
            content.Add($"{bundle}/colours", colours);
            content.Add($"{bundle}/{AssetPath.UI.GetTemplateAssetName("PanelUnlockCharacter")}", Template<PanelUnlockCharacter>("PanelUnlockCharacter", panel =>
            {
                Fill(panel);
                panel.CharacterBaseColorSetting = colours;
            }));
        }

        // The bundle is there in both cases; without a template it is just empty, so the asset is
        // missing and not the bundle.
        ShippedBundles.Add(bundle, content);
        UI.OpenPanelUnlockRecipe([1], () => told.Add("ready"), () => told.Add("closed"));
        Until(() => told.Contains("closed"));
        // A few more frames, in which a callback that came twice would show in the list.
        Frames(3);
        Assert.Equal(["ready", "closed"], told);
        Assert.Empty(UI.Panels);
    }

    static void Fill(PanelUnlockCharacter panel)
    {
        // One box serves for all the roots, since the test looks at the callbacks and not at the
        // picture.
        var box = new SceneObject("box", panel.Transform);
        var rect = box.MakeRect();
        (panel.MaskRoot, panel.UnlockKeyRoot, panel.BalloonRoot, panel.Logo, panel.CharacterPosition, panel.NameLabelMove, panel.RecipeIconRoot) = (rect, rect, rect, rect, rect, rect, rect);
        (panel.CharacterRoot, panel.RecipeRoot, panel.CharacterMessage, panel.RecipeMessage) = (box, box, box, box);
        panel.FlashPlane = panel.Charalight = panel.NameLabelBG = panel.WeaponIcon = Part<Image>(panel);
        panel.CaptureBG = Part<BlurredStage>(panel);
        panel.CaptureBG.Picture = panel.CharaStandingImage = Part<RawImage>(panel);
        (panel.NameLabelText, panel.RecipeIcon) = (Part<Label>(panel), Part<IconButton>(panel));
    }
}
