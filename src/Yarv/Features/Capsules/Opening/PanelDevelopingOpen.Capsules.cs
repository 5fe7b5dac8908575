/*
 * Stages the opening of one capsule, and the later view of a prize alone. Setup goes with Play,
 * SetupDetail with PlayDetail; the setup has to be finished first, since it stores the loader, the
 * screen below and the results, and loads the pictures. SetupStage chooses the display for the
 * kind of prize and LoadIconAndParticle fills it. Both plays share PresentPrize, then show a
 * button and check request flags each frame until the panel may close.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The show of one capsule, and of its prize again later.
public sealed partial class PanelDevelopingOpen
{
    /// <summary>
    /// Limits the particles, not the prize: 3000 in money still gives 50 coins.
    /// </summary>
    const int MostParticles = 50;

    /// <summary>Seconds in which a capsule flies from its machine onto the stage.</summary>
    const double FlightTime = 0.5;

    const float StageDistance = 100;

    static readonly int MainTexture = Shaders.MainTexture;

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>A capsule that has left its machine.</summary>
    /// <param name="parent">The screen below. It goes while the show plays.</param>
    public IEnumerator Setup(DevelopingResourceLoader loader, AlphaGroup parent, DevelopingNode node, List<CoreResult> opened)
    {
        // Comes first because SetupCapsule loads through the resources field that is set in here.
        yield return SetupDetail(loader, parent, opened);
        yield return SetupCapsule(node);
    }

    /// <summary>A prize without its capsule; the first of the list.</summary>
    /// <inheritdoc cref="Setup"/>
    public IEnumerator SetupDetail(DevelopingResourceLoader loader, AlphaGroup parent, List<CoreResult> opened)
    {
        (resources, parentCanvasGroup, results) = (loader, parent, opened);
        SkipButton.Transform.LocalScale = Vector3.Zero;
        Init();
        // With an empty list the fields are set and Init has run, but the stage is not prepared.
        if (opened is not [var result, ..])
            yield break;
        SetupStage(result);
        yield return LoadIconAndParticle(result);
        yield return SetupEventItems(result);
    }

    /// <summary>Ends when it has closed the panel.</summary>
    public IEnumerator Play()
    {
        SoundManager.I.RequestBGM("BGM_cupsuleopen", 0.1f, 0, MusicPriority);
        parentCanvasGroup.FadeTo(0, 0.5);
        Stage.RequestPlay(1);
        yield return WaitForRequestSkip();
        yield return PresentPrize(isSkip: false);
        OfferEnd(CloseButton);
        while (!isRequestedClose)
            yield return null;
        // Play faded the screen below to 0, so it has to be visible again before this panel
        // closes.
        parentCanvasGroup.Alpha = 1;
        Stage.RequestIdle();
        SoundManager.I.StopBGM(1, 0.5f, MusicPriority);
        Close();
    }

    /// <inheritdoc cref="Play"/>
    /// <param name="enableBackButton">It leads back to a list.</param>
    public IEnumerator PlayDetail(bool enableBackButton)
    {
        Stage.RequestPlayDetail();
        parentCanvasGroup.FadeTo(0, 1);
        yield return null;
        yield return PresentPrize(isSkip: true);
        OfferEnd(enableBackButton ? BackButton : CloseButton);
        // Here a skip request ends the view too, while Play waits for a close request at this
        // point.
        while (!isRequestedClose && !isRequestedSkip)
            yield return null;
        Close();
    }

    static void Put(Renderer renderer, Texture? texture)
    {
        // A new block replaces the former one, so a null texture removes an earlier picture
        // instead of keeping it.
        var look = new PropertyBlock();
        if (texture != null)
            look.Set(MainTexture, texture);
        renderer.SetBlock(look);
    }

    /// <summary>Single things don't fly about.</summary>
    static int ParticlesFor(int amount) => amount < 2 ? 0 : System.Math.Min(amount, MostParticles);

    /// <summary>
    /// Each step waits for the one before: the stage animation, the rarity logo, the result window,
    /// the event particles, and last the coin's turning. The isSkip argument affects only the
    /// result window.
    /// </summary>
    IEnumerator PresentPrize(bool isSkip)
    {
        yield return WaitforAnimationCompletion(Stage.BaseAnimator);
        yield return ShowRarityLogo();
        yield return ShowResultWindow(isSkip);
        yield return EmitEventParticlesToRightTop();
        RotateCoinIfNeed();
    }

    void OfferEnd(YarvButton button)
    {
        button.Transform.ScaleTo(1, ButtonTime);
        // Enabled together with the button, so the back key can't end the show earlier.
        isEnableBackKey = true;
    }

    /// <summary>Makes the stage ready for the kind of prize.</summary>
    void SetupStage(CoreResult result)
    {
        // Every helper below the stage gets the rarity during setup, before Play or PlayDetail
        // starts the stage.
        List<DevelopingAnimationTriggerHelper> helpers = [];
        Stage.GetAll(Scope.Children, helpers);
        foreach (var helper in helpers)
            helper.SetupRarity((int)result.CoreResultRare);

        // The order of the branches matters. Equipment and food are caught before the general item
        // case, because they use none of the displays and need both effects off. Medals are items
        // but borrow the money display, where LoadItem puts their picture on the coin.
        var prize = new DevelopingRewardContext(result);
        if (prize.IsMoney)
            Use(Stage.MoneyResultAnimator, MessageKey.MONEY);
        else if (result.Item is { } item && ItemRules.GetItemCategory(item.ItemId) is ItemCategory.Equipment or ItemCategory.Food)
            Stage.GetItemEffect.Active = Stage.GetCharacterEffect.Active = false;
        else if (prize.IsItem)
            Use(result.Item!.Type == ItemSubCategory.Medal ? Stage.MoneyResultAnimator : Stage.ItemResultAnimator, MessageKey.ITEM);
        else if (prize.IsAbility)
            Use(Stage.AbilityResultAnimator, MessageKey.SKILL);
        else if (prize.IsCharacter)
            Use(Stage.CharacterResultAnimator, MessageKey.CHARA);
        else if (prize.IsRecipe)
            Use(Stage.RecipeResultAnimator, MessageKey.RECIPE);
        // Comes after the branches so that the event caption replaces the one set by Use.
        if (DevelopingExtensions.IsEventCore(result.MasterCore(), result.CoreRare))
            CategoryText.Text = MessageManager.I.Get(MessageKey.EVENT);

        void Use(Animator display, MessageKey caption)
        {
            Stage.GetItemEffect.Active = !prize.IsCharacter;
            Stage.GetCharacterEffect.Active = prize.IsCharacter;
            display.Object.Active = true;
            CategoryText.Text = MessageManager.I.Get(caption);
        }
    }

    IEnumerator LoadIconAndParticle(CoreResult result)
    {
        if (result.Money > 0)
        {
            // Takes off a picture that a medal may have left on the coin.
            Put(Stage.CoinRenderer, null);
            // ParticlesFor is not used here, so a single coin still flies.
            Stage.CoinParticle.Maximum = System.Math.Min(result.Money, MostParticles);
        }
        else if (result.Item is { } item)
            yield return LoadItem(item);
        else if (result.AbilityNotifyData is { } gain)
        {
            // Emptied first, so no earlier icon shows while the new one loads or when the ability
            // isn't found.
            Put(Stage.AbilityIconRenderer, null);
            Put(Stage.AbilityEdgeRenderer, Stage.EdgeTextures[(int)result.CoreResultRare]);
            if (Tables.MasterAbilities.Get(gain.Levelup?.Id ?? 0) is { } ability)
                yield return resources.LoadAbilityTexture(ability.IconId, texture => Put(Stage.AbilityIconRenderer, texture));
        }
        else if ((result.Character ?? result.EvolutionInfo?.Character) is { } character)
            yield return resources.LoadStandingCharacterSprite(character.BaseCharaId, sprite => Stage.CharacterSpriteRenderer.Sprite = sprite);
        else if (result.RecipeId != 0)
        {
            yield return resources.LoadRecipeTexture(result.RecipeId, texture => Put(Stage.RecipeIconRenderer, texture));
            SetRecipeRarity(result.RecipeId);
        }

        if (result.MasterCore() is { } core)
            yield return resources.LoadItemSprite(IconManager.GetCapsuleIconId(core, result.CoreRare), sprite => CapsuleImage.Sprite = sprite);
    }

    IWaitable? LoadItem(UserItem item)
    {
        // An unknown item returns null, so there is nothing to wait for and the stage keeps its
        // pictures.
        if (Tables.GetMasterDataItem(item.ItemId) is not { } row)
            return null;
        if (row.Type == ItemSubCategory.Medal)
        {
            // A medal is shown as one big coin, without flying ones.
            Stage.CoinParticle.Maximum = 0;
            return resources.LoadEventItemBigTexture(row.IconId, texture => Put(Stage.CoinRenderer, texture));
        }

        // An amount of 1 gives no particles, 2 gives 2, and 80 gives 50.
        Stage.ItemParticle.Maximum = ParticlesFor(item.Amount);
        return resources.LoadItemTexture(row.IconId, ShowItem);
    }

    void ShowItem(Texture texture)
    {
        Put(Stage.ItemParticle, texture);
        Put(Stage.ItemIconRenderer, texture);
    }

    /// <summary>Stars for the equipment that a recipe makes.</summary>
    void SetRecipeRarity(int recipeId)
    {
        const int rare = 3;
        // A recipe that is unknown or makes something other than equipment counts as rarity 0,
        // which hides all stars.
        var rarity = Tables.GetMasterRecipe(recipeId) is { CraftItemCategory: ItemCategory.Equipment } recipe
            ? Tables.GetMasterDataEquipment(recipe.CraftItemId)?.Rarity ?? 0
            : 0;
        for (var i = 0; i < Stage.Stars.Length; i++)
        {
            Stage.Stars[i].Object.Active = i < rarity;
            // All stars share one texture, chosen by the total: rarity 2 shows two stars with
            // texture 0, rarity 4 shows four with texture 1.
            Put(Stage.Stars[i], Stage.StarTextures[rarity >= rare ? 1 : 0]);
        }
    }

    /// <summary>Lets the capsule fly out of its machine, which shrinks away.</summary>
    IEnumerator SetupCapsule(DevelopingNode node)
    {
        // The machine must still hold its core here; there is no fallback to the result as in the
        // show of many capsules.
        var core = node.Machine.UserCore!;
        var capsule = Stage.BaseCapsule!;
        // Set up without a picture at first, then again with the same core once the texture has
        // loaded.
        capsule.Setup(core.CoreId, core.CoreRare, null, 0, 0);
        yield return resources.LoadCapsuleTexture(core.CoreId, core.CoreRare, texture => capsule.Setup(core.CoreId, core.CoreRare, texture, 0, 0));
        node.MachineAnchor.ScaleTo(0, FlightTime);
        yield return null;
        // Machine and capsule are seen by different cameras. Viewport coordinates are common to
        // both, so the capsule starts where the machine appears on screen, a tenth of the screen's
        // height lower and StageDistance away from the stage camera.
        var seen = UIManager.I.UICamera.WorldToViewport(node.Transform.Position);
        capsule.Transform.Position = Stage.BaseCamera.MyCamera.ViewportToWorld(new Vector3(seen.X, seen.Y - 0.1f, StageDistance));
        // Local zero is its place on the stage. The flight is not waited for, so Setup ends while
        // the capsule is still moving and the machine is shrinking.
        capsule.Transform.LocalMoveTo(Vector3.Zero, FlightTime);
    }
}
