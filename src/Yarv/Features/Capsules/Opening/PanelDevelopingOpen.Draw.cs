/*
 * Deals the prizes of a draw onto a slab of cards and then tells about them one by one.
 * SetupGachaStage runs once, while the panel is set up: it dresses the cards, loads their pictures
 * and subscribes to the slab's pause. For each prize ShowPrizes then runs SetupOneGachaResult,
 * which prepares the stage, waits for the pause or the clip's end, and runs
 * ShowResultWindowForGacha. Pictures of pupils are kept in two arrays by card index, because they
 * are needed only after the loading is over.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The cards of a draw, and what the stage shows for each prize.
public sealed partial class PanelDevelopingOpen
{
    /// <summary>
    /// Scale that Begin gives a window during a draw. The coin window is opened without Begin and
    /// keeps its own scale.
    /// </summary>
    const float WindowSize = 0.94f;

    /// <summary>The finest prizes, with a bell and a golden ball.</summary>
    const int Finest = 4;

    /// <summary>Of pupils, one for each card.</summary>
    Sprite?[] jobStandingSprites = [];

    /// <summary>For the cards of pupils, when they have left the stage.</summary>
    Texture?[] jobFaces = [];

    /// <summary>Puts the prizes on the cards' fronts.</summary>
    IEnumerator SetupGachaStage()
    {
        List<DevelopingAnimationTriggerHelper> helpers = [];
        Stage.GetAll(Scope.Children, helpers);
        // One rarity for the whole stage, taken from the best prize: rarities 1, 2 and 4 give S,
        // while 3 and 3 give C. Max throws on an empty list, so a draw needs at least one prize.
        var isFine = GachaResults.Max(static prize => prize.Rarity) >= Finest;
        foreach (var helper in helpers)
            helper.SetupRarity(isFine ? (int)CoreResultRare.S : (int)CoreResultRare.C);
        Stage.GetItemEffect.Active = Stage.GetCharacterEffect.Active = false;
        Stage.Reset();

        // The slab is chosen by the number of prizes. Pause, Resume and ForgetDraw pass the same
        // count, and so reach the same slab.
        var cards = Stage.Gacha!.GetTargetSlab(GachaResults.Count);
        cards.Reset();
        (jobStandingSprites, jobFaces) = (new Sprite?[cards.Slabs.Length], new Texture?[cards.Slabs.Length]);
        // A slab may have more cards than there are prizes. With 7 prizes on 10 cards, cards 0 to
        // 6 are filled, while 7 to 9 are only cleared and switched off.
        foreach (var (i, card) in cards.Slabs.Index())
        {
            card.ClearResultTexture();
            card.SetActive(i < GachaResults.Count);
            if (i >= GachaResults.Count)
                continue;
            card.SetupRarity(GachaResults[i].Rarity);
            yield return LoadCard(card, i, GachaResults[i]);
        }

        // Subscribed only when the cards are loaded. OnPause sets the flag on which ShowPrizes
        // waits, and ForgetDraw unsubscribes, since the stage outlives this panel.
        cards.OnPause += OnPause;
    }

    /// <summary>
    /// Returns the load to wait for, or null if the card gets no picture. Equipment and food must
    /// carry an Item; a pupil is found by the Job instead.
    /// </summary>
    IWaitable? LoadCard(GachaStoneSlab.Slab card, int index, ModelGachaResultItem prize)
    {
        if (prize.IsTypeEqual(MedalGachaItemType.Equipment))
            return resources.LoadEquipmentIconTexture(prize.Item!.Id, card.SetResultTexture);
        if (prize.IsTypeEqual(MedalGachaItemType.Food))
            return Tables.GetMasterFood(prize.Item!.Id) is { } food ? resources.LoadItemTexture(food.IconId, card.SetResultTexture) : null;
        if (prize.IsTypeEqual(MedalGachaItemType.Chara) && Tables.MasterPlayerCharacterJobs.Get(prize.Job.JobId) is { } job)
        {
            // Nobody waits for the face, only for the standing sprite. ShowPrizes therefore checks
            // the slot for null before it puts the face on the card.
            resources.LoadJobFace(job, face => jobFaces[index] = face);
            return resources.LoadStandingCharacterSprite(job.TemplateId, job.TextureId, sprite => jobStandingSprites[index] = sprite);
        }

        return null;
    }

    /// <summary>What appears on the stage when the card is turned.</summary>
    IEnumerator SetupOneGachaResult(int index, ModelGachaResultItem prize)
    {
        // Killing the turn also sets the coin's root upright again, so the last prize leaves no
        // tilt behind.
        StopCoin();
        Stage.Reset();
        var (gacha, isMedalMode) = (Stage.Gacha!, gachaResponse.IsMedalMode);
        var isPupil = prize.IsTypeEqual(MedalGachaItemType.Chara);
        var isOnCard = isPupil || prize.IsTypeEqual(MedalGachaItemType.Equipment) || prize.IsTypeEqual(MedalGachaItemType.Food);
        // On a card, the rare effect shows in an ordinary draw at any rarity, and in medal mode
        // from 3. Off the cards it needs medal mode and 4, while the item effect needs medal mode
        // and 3. A medal-mode recipe of rarity 3 thus gets the item effect alone, and one of
        // rarity 4 gets both.
        Stage.GachaRareEffect!.Active = isOnCard ? !isMedalMode || prize.Rarity > 2 : isMedalMode && prize.Rarity > 3;
        Stage.GetItemEffect.Active = !isOnCard && isMedalMode && prize.Rarity > 2;
        // Only equipment and food set up a halo, so that of the last prize has to go first.
        gacha.SetActiveElementHalo(false);
        if (prize.IsTypeEqual(MedalGachaItemType.Equipment))
            gacha.SetupElementHalo(Tables.GetMasterDataEquipment(prize.Item!.Id)?.ElementType ?? ElementType.None);
        else if (prize.IsTypeEqual(MedalGachaItemType.Food))
            gacha.SetupElementHalo(ElementType.None);
        if (!isOnCard)
            yield return ShowPrize(prize, prize.Item!);
        Stage.GetCharacterEffect.Active = isPupil;
        // Null for everything but pupils, or the pupil of an earlier card would stay on the
        // renderer.
        Stage.CharacterSpriteRenderer.Sprite = isPupil ? jobStandingSprites[index] : null;
    }

    /// <summary>
    /// Picks the picture for a prize that isn't on a card. The result is the load to wait for, or
    /// null when there is nothing to load, as for a core that the tables don't know.
    /// </summary>
    IWaitable? ShowPrize(ModelGachaResultItem prize, GeneralItem item)
    {
        if (prize.IsTypeEqual(MedalGachaItemType.Recipe))
            return resources.LoadRecipeTexture(item.Id, texture => ShowRecipe(item.Id, texture));
        if (prize.IsTypeEqual(MedalGachaItemType.Stamp))
            return resources.LoadStampTexture(item.Id, Show);
        if (prize.IsTypeEqual(MedalGachaItemType.StarCore))
            return Tables.MasterCores.Get(item.Id) is { } core
                ? resources.LoadItemTexture(IconManager.GetCapsuleIconId(core, (CoreRare)item.Rarity), Show)
                : null;
        // Money and medals are told by the item's type and use the coin renderer instead of the
        // item renderer. The old texture is taken off first; only a medal gets a new one, once it
        // has loaded.
        if (item.Type is ItemSubCategory.Money or ItemSubCategory.Medal)
        {
            Put(Stage.CoinRenderer, null);
            Stage.GachaOmbryObject.Transform.LocalRotation = Quaternion.Identity;
            // Money throws one particle per unit up to MostParticles, and medals throw none.
            Stage.CoinParticle.Maximum = item.Type == ItemSubCategory.Money ? System.Math.Min(item.Amount, MostParticles) : 0;
            Stage.MoneyResultAnimator.Object.Active = true;
            return item.Type == ItemSubCategory.Medal && Tables.GetMasterDataItem(item.Id) is { } medal
                ? resources.LoadEventItemBigTexture(medal.IconId, texture => Put(Stage.CoinRenderer, texture))
                : null;
        }

        // Value items have an icon by type, the others by their row in the item table. A missing
        // row gives 0; then nothing is loaded, Show never runs and the item animator stays as it
        // was.
        var icon = prize.IsTypeEqual(MedalGachaItemType.Value) ? ItemRules.GetValueItemIconId(item.Type) : Tables.GetMasterDataItem(item.Id)?.IconId ?? 0;
        return icon == 0 ? null : resources.LoadItemTexture(icon, Show);

        void Show(Texture texture)
        {
            Stage.ItemParticle.Maximum = ParticlesFor(item.Amount);
            ShowItem(texture);
            Stage.ItemResultAnimator.Object.Active = true;
        }
    }

    void ShowRecipe(int recipeId, Texture texture)
    {
        Put(Stage.RecipeIconRenderer, texture);
        // A recipe that the tables don't know has no category and falls to the last case, the rare
        // texture.
        Put(Stage.RecipeBgRenderer, Tables.GetMasterRecipe(recipeId)?.RecipeCategory switch
        {
            ItemRules.PaperRecipe => Stage.RecipeNormalTexture,
            2 => Stage.SekibanNormalTexture,
            _ => Stage.SekibanRareTexture,
        });
        SetRecipeRarity(recipeId);
        Stage.RecipeResultAnimator.Object.Active = true;
    }

    /// <summary>Stars first, then the window that tells about the prize.</summary>
    IEnumerator ShowResultWindowForGacha(ModelGachaResultItem prize)
    {
        if (GachaStars.ElementAtOrDefault(prize.Rarity).Alive() is { } stars)
            stars.Active = true;
        yield return Wait.Seconds(0.5);
        if (prize.Rarity >= Finest)
            resources.PlayOneShot(SoundType.Jingle, "JIN037");

        var item = prize.Item;
        // The prize's type is asked before the item, because these prizes can carry an item too
        // and would otherwise end in the plain item window below. A prize of another type without
        // an item opens no window.
        if (prize.IsTypeEqual(MedalGachaItemType.Equipment))
        {
            Begin(PanelRecipe);
            yield return PanelRecipe.SetupEquipment(item!.Id, resources);
            yield return PanelRecipe.Play(prize.IsNew);
        }
        else if (prize.IsTypeEqual(MedalGachaItemType.Food))
        {
            Begin(PanelFood);
            PanelFood.Setup(item!.Id, item.Amount, resources);
            yield return PanelFood.Play(prize.IsNew);
        }
        else if (prize.IsTypeEqual(MedalGachaItemType.Chara))
            yield return ShowPupil(prize);
        else if (prize.IsTypeEqual(MedalGachaItemType.Recipe))
        {
            Begin(PanelRecipe);
            yield return PanelRecipe.Setup(item!.Id, item.Amount, resources);
            yield return PanelRecipe.Play(isNew: false);
        }
        else if (item is { Type: ItemSubCategory.Money })
        {
            PanelCoin.Object.Active = true;
            PanelCoin.Setup(item.Amount, resources);
            yield return PanelCoin.Play();
        }
        else if (item is not null)
        {
            Begin(PanelItem);
            PanelItem.Setup(new UserItem { ItemId = item.Id, Type = item.Type, Amount = item.Amount }, resources);
            yield return PanelItem.Play();
        }
    }

    /// <summary>Who is a friend already brings something else.</summary>
    IEnumerator ShowPupil(ModelGachaResultItem prize)
    {
        // A missing Item marks a new pupil, who gets the job logo and window; with an Item it is
        // the orb's logo and window. The logo stays until the window has played.
        var logo = prize.Item is null ? GetJobLogo : GetOrbLogo;
        logo.Active = true;
        yield return Wait.Seconds(2);
        if (prize.Item is { } item)
        {
            Begin(PanelOrb);
            yield return PanelOrb.Setup(item.Id, resources);
            yield return PanelOrb.Play();
        }
        else
        {
            Begin(PanelJob);
            yield return PanelJob.Setup(prize.Job.JobId, prize.Job.AbilityId, resources);
            yield return PanelJob.Play();
        }

        logo.Active = false;
    }

    static void Begin(ResultWindow window)
    {
        // CloseResultWindowForGacha looks for this flag to find which of the recipe, food, job and
        // orb windows it has to close.
        window.Object.Active = true;
        window.Transform.LocalScale = new Vector3(WindowSize);
    }
}
