/*
 * Adds to a small stage what each kind of prize is shown by, and stores the parts in the stage's
 * fields. AddPrizes gets a hidden, animated stand from Display for each kind, then hangs cards on
 * its turning part and crowds of particles beside it. AddPupil is called separately and gives its
 * renderer back to the caller. Pictures that change from prize to prize start without a texture or
 * with the first of a set.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What prizes of all kinds are shown by. Each pops up when it is shown, and hovers.</summary>
static class PrizeDisplays
{
    /// <summary>
    /// The base of all the layers here: glitter lies at 59, sheets and edges at 60, icons at 61,
    /// stars at 62 and medals at 63.
    /// </summary>
    const int Order = 60;
    const int MostStars = 5;

    /// <summary>
    /// A square of 2.1 about the middle, from -1.05 to 1.05.
    /// </summary>
    static readonly Rect Large = new(-1.05f, -1.05f, 2.1f, 2.1f);

    /// <param name="parent">In whose middle they stand.</param>
    public static void AddPrizes(this StageBuilder builder, Transform parent)
    {
        var stage = builder.Stage;
        stage.GetItemEffect = builder.Glitter("things", parent);
        stage.GetCharacterEffect = builder.Glitter("people", parent);

        var coin = SpriteBook.Single("theatre/coin").Texture;
        (stage.MoneyResultAnimator, var turning) = builder.Display("money", parent);
        // The variable is used again for each display, so a display's cards must be made before
        // the next call of Display.
        stage.GachaOmbryObject = turning;
        stage.CoinRenderer = builder.Card("coin", new(-0.95f, -0.98f, 1.9f, 1.96f), Order + 1, turning.Transform, texture: coin);
        // Hangs on the display and not on its turning part, so the crowd does not turn with the
        // coin.
        stage.CoinParticle = builder.Crowd("coins", stage.MoneyResultAnimator.Transform, Order, coin);

        (stage.ItemResultAnimator, turning) = builder.Display("item", parent);
        stage.ItemIconRenderer = builder.Card("icon", Large, Order + 1, turning.Transform);
        stage.ItemParticle = builder.Crowd("things", stage.ItemResultAnimator.Transform, Order);

        (stage.RecipeResultAnimator, turning) = builder.Display("recipe", parent);
        var sheets = new[] { "paper", "blue", "gold" }.Select(static kind => SpriteBook.Single($"theatre/sheet_{kind}").Texture).ToArray();
        (stage.RecipeNormalTexture, stage.SekibanNormalTexture, stage.SekibanRareTexture) = (sheets[0], sheets[1], sheets[2]);
        stage.RecipeBgRenderer = builder.Card("sheet", new(-1.15f, -1.3f, 2.3f, 2.78f), Order, turning.Transform, texture: sheets[1]);
        stage.RecipeIconRenderer = builder.Card("icon", new(-0.8f, -0.85f, 1.6f, 1.6f), Order + 1, turning.Transform);
        stage.StarTextures = [SpriteBook.Single("theatre/star_plain").Texture, SpriteBook.Single("theatre/star_rare").Texture];
        // Five stars at -1, -0.5, 0, 0.5 and 1. The 2 is the middle index of five and has to
        // change along with MostStars.
        stage.Stars = [.. Enumerable.Range(0, MostStars).Select(i => builder.Card(
            $"star {i}", new(-0.27f, -0.3f, 0.54f, 0.58f), Order + 2, turning.Transform, new Vector3((i - 2) * 0.5f, -1.35f, 0), stage.StarTextures[0]))];

        (stage.AbilityResultAnimator, turning) = builder.Display("ability", parent);
        // One frame for each rarity, in the order of TheatrePictures.Rarities.
        stage.EdgeTextures = [.. Enumerable.Range(0, TheatrePictures.Rarities.Length).Select(static i => SpriteBook.Single($"theatre/frame_{i}").Texture)];
        stage.AbilityEdgeRenderer = builder.Card("edge", new(-1.25f, -1.25f, 2.5f, 2.5f), Order, turning.Transform, texture: stage.EdgeTextures[0]);
        stage.AbilityIconRenderer = builder.Card("icon", new(-0.62f, -0.62f, 1.24f, 1.24f), Order + 1, turning.Transform);

        (stage.CharacterResultAnimator, _) = builder.Display("character", parent);
        // Belongs to no single display, so it stays usable whichever of them is shown.
        stage.EventItemParticle = builder.Crowd("medals", parent, Order + 3);
    }

    /// <summary>Pupils are taller than things, and stand lower.</summary>
    public static SpriteRenderer AddPupil(this StageBuilder builder, Transform parent)
    {
        var pupil = builder.Group("pupil", parent, new Vector3(0, -1.75f, 0)).Add<SpriteRenderer>();
        pupil.Order = Order + 1;
        return pupil;
    }

    /// <summary>
    /// Three levels keep movements apart: the outer object carries the animator and is switched on
    /// and off, the clips move only the one named hovering, and the innermost is free for others to
    /// turn without the clips writing over it.
    /// </summary>
    static (Animator Display, SceneObject Turning) Display(this StageBuilder builder, string name, Transform parent)
    {
        var display = builder.Group(name, parent);
        var turning = builder.Group("turning", builder.Group("hovering", display.Transform).Transform);
        // Overshoots to 1.15 and dips to 0.96 before it rests at 1.
        var size = StageBuilder.Keys((0, 0), (0.18f, 1.15f), (0.3f, 0.96f), (0.4f, 1));
        var graph = new StateGraph(name);
        graph.State("pop", clip: new Clip("pop", 0.4f).Scale("hovering", size, size)).To("hover").After(1);
        graph.State("hover", clip: new Clip("hover", 3, loops: true)
            .Move("hovering", y: Sway.Curve(3, 0, 0.07f)).Turn("hovering", Sway.Curve(3, 0, 2, phase: 0.25f)));
        var animator = display.Add<Animator>();
        animator.Table = new ClipTable(graph);
        display.Active = false;
        return (animator, turning);
    }

    static SceneObject Glitter(this StageBuilder builder, string name, Transform parent)
    {
        // Crowd sets up one burst of 50 long-lived things, so the lines below must follow it to
        // make a gentle stream instead. At 9 a second and at most 1.4 of life, about 13 sparks are
        // there at once, well under the limit of 40.
        var sparks = builder.Crowd(name, parent, Order - 1);
        var glitter = sparks.Object;
        (sparks.WorldSpace, sparks.Loops, sparks.RateOverTime, sparks.Bursts, sparks.Maximum) = (false, true, 9, [], 40);
        sparks.SharedMaterial.Set(Shaders.MainTexture, SpriteBook.Single("effect/spark").Texture);
        (sparks.Shape, sparks.Radius, sparks.LaunchSpeed, sparks.Drag, sparks.Lifetime) = (ParticleShape.Disc, 2.1f, new(0, 0.3f), 0, new(0.7f, 1.4f));
        // Sparks grow from nothing and shrink back to it, so none appears or vanishes with a jump.
        sparks.SizeOverLife = new Curve(new(0, 0), new(0.4f, 1), new(1, 0));
        glitter.Active = false;
        return glitter;
    }
}
