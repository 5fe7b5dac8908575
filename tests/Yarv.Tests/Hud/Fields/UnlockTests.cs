/*
 * Checks that a caller waiting on the unlock panel hears both callbacks, ready before closed, when
 * nothing can be shown.
 */
using System.Collections.Generic;

namespace Yarv.Tests;

public sealed class UnlockTests : PanelTest
{
    readonly List<string> told = [];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_presents_something_new_goes_on_though_it_can_not_be_shown(bool hasTemplate)
    {
        if (hasTemplate)
            Store("PanelUnlockCharacter", Template<EmptyUnlocks>("PanelUnlockCharacter"));
        else
            ShippedBundles.Add(AssetPath.UI.GetTemplateAssetBundleName("PanelUnlockCharacter"), new BundleWriter());
        UI.OpenPanelUnlockRecipe([1], () => told.Add("ready"), () => told.Add("closed"));
        Until(() => told.Contains("closed"));
        // A callback that came twice would show up in these frames.
        Frames(3);
        Assert.Equal(["ready", "closed"], told);
        Assert.Empty(UI.Panels);
    }
}
