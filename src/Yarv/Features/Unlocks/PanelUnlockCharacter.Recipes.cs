/*
 * Shows recipes on the panel's stage, one page at a time. Show makes the icons at zero size, waits
 * until they are set up, lets them pop up in turn, and clears them away after a tap.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Recipes pop up one after the other. A tap on one tells about it.
public sealed partial class PanelUnlockCharacter
{
    /// <summary>
    /// 23 recipes make pages of 10, 10 and 3.
    /// </summary>
    const int RecipesOfPage = 10;
    const double PopStep = 0.1;

    [Stored] public RectTransform RecipeIconRoot;

    /// <summary>Copied for each recipe.</summary>
    [Stored] public IconButton RecipeIcon;

    List<int> recipes = [];

    IEnumerator Show(int[] page)
    {
        yield return OpenStage();
        var icons = page.Select(MakeIcon).ToList();
        foreach (var (icon, id) in icons.Zip(page))
        {
            // Icons are set up one after the other, still invisible, so that none pops up
            // unfinished.
            yield return new WaitForCallback(done => icon.SetupIconRecipe(IconButtonMode.Information, id, 0, 0, withTypeIcon: true, _ => done()));
            icon.SetClickAction(() => PanelItemDetail.Show(this, new GeneralItem { Category = ItemCategory.Recipe, Id = id }, showHowToGet: false));
        }

        var popping = new TweenSequence();
        // Start times overlap: with ten icons the last starts at 0.9 seconds and is full size at
        // 1.15.
        foreach (var (i, icon) in icons.Index())
            popping.Insert(i * PopStep, static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.RecipeShines))
                .Insert(i * PopStep, icon.Transform.ScaleTo(1, StripTime).Ease(Ease.OutBack));
        yield return popping;
        yield return OpenBalloon();
        yield return WaitForTap();

        yield return CloseStage();
        // Only now that the stage is closed, or the icons would vanish in plain view.
        foreach (var icon in icons)
            Destroy(icon.Object);
    }

    IconButton MakeIcon(int recipeId)
    {
        var icon = Instantiate(RecipeIcon, RecipeIconRoot);
        // The template was switched off in OnCreated, so its copy has to be switched on.
        icon.Object.Active = true;
        icon.Transform.LocalScale = Vector3.Zero;
        return icon;
    }
}
