/*
 * Builds, places, equips and animates the two people of the room. PopCrafter replaces the crafter
 * and gives him his tools, PopNpc spawns the helper, and PlayCraft and StopCraft drive both
 * together with SelectedWorkshop. When the camera glides to another workshop, MovePeople takes
 * them along. Building and loading spread over several frames, so the coroutines check after such
 * waits whether the room or the human still exists. ReleasePeople ends it all when the room is
 * destroyed.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The crafter, in whom the player sees himself, and だん, who helps.
public sealed partial class CraftRoom
{
    const int NpcBaseCharaId = 4100000;

    /// <summary>From this lesson on somebody helps.</summary>
    const int HelperLesson = 200;

    /// <summary>Share of the size that people have in the field.</summary>
    const float BodyShare = 0.62f;

    const float FadeTime = 0.2f;

    static readonly int Cheer = Crc32.Of("Cheer");
    static readonly int Idle = Crc32.Of("Idle");

    /// <summary>At the anvil or the sewing machine, then three ways to cook, of which the second also serves for everything else.</summary>
    static readonly int[] ActionIds = [999000, 999001, 999002, 999003];

    readonly ActionObjectAsset actions = new();
    readonly CraftingToolController tools = new();
    readonly AssetHolder<SceneObject> hammer = new();
    readonly AssetHolder<SceneObject> leftSpoon = new();
    readonly AssetHolder<SceneObject> rightSpoon = new();
    Human? craftCharacter;
    Character? craftNpc;

    /// <summary>Who helps; none for newcomers.</summary>
    public Character? CraftNpc => craftNpc;

    /// <summary>Whom the player sees at work.</summary>
    public UserCharacter? Crafter { get; private set; }

    /// <summary>The crafter is being built.</summary>
    public bool IsPopCharacter { get; private set; }

    /// <summary>Lets somebody work here, or who does in other clothes.</summary>
    public IEnumerator PopCrafter(UserCharacter record)
    {
        // One build runs at a time: a second call waits here until the flag falls. Nothing yields
        // between this check and setting the flag, so two waiting calls can't both pass.
        while (IsPopCharacter)
            yield return null;
        (Crafter, IsPopCharacter) = (record, true);
        try
        {
            // The old crafter goes before the new one is queued, so craftCharacter is null during
            // the build and voice, emotion and moves skip him.
            RemoveCrafter();
            var builder = new HumanBuilder(record, isHD: true, isAvatar: true, isLoadVoice: true).Weapon(null, null);
            var entry = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
            yield return entry;
            if (builder.Human.Alive() is not { } human)
                yield break;
            // The room may be destroyed during the build. craftCharacter isn't set yet, so
            // ReleasePeople can't have known this human, and he is handed back here.
            if (this == null)
            {
                CharacterManager.I.InvalidateCharacter(human);
                yield break;
            }

            craftCharacter = human;
            human.AddController<GachaDisplayController>();
            human.MySkinnedMeshRenderer!.SharedMaterial = CharacterManager.I.HumanPartyTopMaterial!;
            human.EquipController?.SetEnabledEffect(false);
            human.SetupPhysicsAnimation();
            Place(human, SelectedWorkshop);
            // The workshops are all fitted now, since the player can go to another one without the
            // crafter being built anew.
            foreach (var workShop in WorkShops)
                workShop.SetupCraftObject(human);
            yield return Equip(human);
        }
        finally
        {
            // Runs on the early exits too; otherwise the next PopCrafter would wait forever and
            // the craft state could not be left.
            IsPopCharacter = false;
        }
    }

    /// <summary>Whoever has learnt enough is helped.</summary>
    public IEnumerator PopNpc()
    {
        if (EventManager.TutorialState < HelperLesson)
            yield break;
        yield return CharacterManager.I.ConnectionSpawnCharacter(NpcBaseCharaId, TeamID.NPC, npc => craftNpc = npc);
        if (craftNpc.Alive() is not { } helper)
            yield break;
        helper.AddController<GachaDisplayController>();
        if (helper is Human human)
            human.MySkinnedMeshRenderer!.SharedMaterial = CharacterManager.I.HumanPartyTopMaterial!;
        Place(helper, CraftTopWorkShop);
    }

    /// <summary>The crafter, the workshop and the helper get going.</summary>
    public void PlayCraft(GeneralItem made)
    {
        var cooking = made.Type == ItemSubCategory.RiceNoodle ? CookingWorkShop.Boiling : 0;
        PlayJingle(craftSe);
        MoveNpc(Cheer);
        SelectedWorkshop.PlayCraftAction(cooking);
        // Jingle, helper and workshop start even without a crafter; only the tools and the emotion
        // need him.
        if (craftCharacter == null)
            return;
        tools.Activate(made.Category);
        // Rice and noodles set cooking to 2, so as Food they play ActionIds[3], 999003, while
        // other Food plays ActionIds[1], 999001. Equipment takes 999000, the rest 999002.
        craftCharacter.PlayEmotion(ActionIds[made.Category switch { ItemCategory.Equipment => 0, ItemCategory.Food => 1 + cooking, _ => 2 }]);
    }

    public void StopCraft()
    {
        MoveNpc(Idle);
        SelectedWorkshop.StopCraftAction();
        tools.DeactivateAll();
        if (craftCharacter != null)
            craftCharacter!.SetState(CharacterStateType.Idle);
    }

    /// <param name="isOverwrite">Also in the middle of another line.</param>
    public void PlayCharacterVoice(int id, bool isOverwrite = true)
    {
        if (craftCharacter == null)
            return;
        // The two cases are opposites: overwriting stops the current line and turns checkPlaying
        // off, otherwise the line goes on and checkPlaying is turned on.
        if (isOverwrite)
            craftCharacter!.StopVoice();
        craftCharacter!.PlayVoice(id, checkVisible: false, checkEvent: false, checkPlaying: !isOverwrite);
    }

    static void Place(Character character, WorkShop workShop)
    {
        // The helper may be a Human too, so the team decides as well. The crafter stands at
        // CrafterRoot facing left, the helper at NpcRoot facing the other way.
        var isCrafter = character is Human && character.TeamId != TeamID.NPC;
        character.PositionZ = null;
        character.SetSortingLayerId(SortingLayerID.UserCharacter);
        character.MoveController.IsEnablePhysics = false;
        character.CleanupFootIK();
        character.IsIgnoreCulling = true;
        character.BaseScale = BodyShare;
        character.Transform.Position = (isCrafter ? workShop.CrafterRoot : workShop.NpcRoot).Position;
        character.IsLeft = isCrafter;
        character.UpdatePosture();
        character.FadeIn(FadeTime);
    }

    void MoveNpc(int motion)
    {
        if (craftNpc != null)
            craftNpc.PlayAnime(motion, true);
    }

    /// <summary>
    /// Place is the callback of the fade and fades each person in again at the new spot. The
    /// workshop is passed in because Glide changes SelectedWorkshop only after this call.
    /// </summary>
    void MovePeople(WorkShop workShop)
    {
        foreach (var character in (Character?[])[craftCharacter, craftNpc])
            if (character != null)
                character.FadeOut(FadeTime, () => Place(character, workShop));
    }

    /// <summary>All that is loaded stays for the next one.</summary>
    IEnumerator Equip(Human human)
    {
        using (var loading = actions.Load(ActionIds, human))
            while (loading.IsLoading)
                yield return null;
        if (human == null)
            yield break;
        yield return human.SetActions(actions);
        foreach (var (holder, name) in new[] { (hammer, "crafthammer"), (leftSpoon, "craftcooking_l"), (rightSpoon, "craftcooking_r") })
            if (!holder.HasAsset)
                yield return holder.Load(AssetPath.TemplateAt("stage/" + name));
        if (human == null)
            yield break;
        Attach(hammer, ItemCategory.Equipment, "Weapon_R");
        Attach(leftSpoon, ItemCategory.Food, "Weapon_L");
        Attach(rightSpoon, ItemCategory.Food, "Weapon_R");

        void Attach(AssetHolder<SceneObject> tool, ItemCategory type, string hand)
        {
            // A tool whose asset did not load is left out. Each crafter gets copies of his own,
            // while the holders keep the assets.
            if (tool.HasAsset)
                tools.AttachTools(Instantiate(tool.Asset!), type, human.SearchTransform(hand));
        }
    }

    void RemoveCrafter()
    {
        // Tools go first, as they hang on the crafter's hands.
        tools.Cleanup();
        if (craftCharacter == null)
            return;
        CharacterManager.I.InvalidateCharacter(craftCharacter);
        craftCharacter = null;
    }

    void ReleasePeople()
    {
        // Without a valid CharacterManager nobody is handed back to it, but the assets below are
        // released all the same.
        if (CharacterManager.IsValid)
        {
            RemoveCrafter();
            CharacterManager.I.InvalidateCharacter(craftNpc);
        }

        actions.Release();
        foreach (var holder in (AssetHolder<SceneObject>[])[hammer, leftSpoon, rightSpoon])
            holder.Release();
    }
}
