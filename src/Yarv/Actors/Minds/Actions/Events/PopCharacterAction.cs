/*
 * Brings in the body that BaseCharaId names in one of three ways. If the player has that body, the
 * player walks to the place; otherwise a new character is popped, either with a copy of the
 * player's own gear and skills or with what is stored here. The action stays open until the
 * callback of the walk or the pop finishes it.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Brings a character on the stage. The player's own one walks there by itself.</summary>
public abstract class PopCharacterAction : EventCharacterAction
{
    /// <summary>Groups whose skills everybody learns.</summary>
    static readonly int[] CommonSkillGroups = [1001, 2001];

    /// <summary>From where the player stood when the event began.</summary>
    [Stored] public Vector3 Position;

    [Stored] public int WeaponId;
    [Stored] public int BodyId;
    [Stored] public int HeadId;

    /// <summary>It knows what the tables say, not <see cref="SkillIds"/>.</summary>
    [Stored] public bool LoadDefaultSkill;

    [Stored] public int[] SkillIds = [];

    /// <summary>The player can talk to it as to that person; 0 for no talks.</summary>
    [Stored] public int TemporaryNPCID;

    /// <summary>It looks and fights as the player's own character of that body.</summary>
    [Stored] public bool UseCharacterEquipmentWithinDeck;

    [Stored] public bool IsHD;
    [Stored] public bool IsLeft;

    /// <summary>In seconds.</summary>
    [Stored] public float FadeInTime = 0.5f;

    /// <summary>
    /// Decides whether the player walks, and is the key for the record and the skills.
    /// </summary>
    protected abstract int BaseCharaId { get; }

    protected virtual float Scale => 1;

    /// <summary>Whoever is on the way comes all the same.</summary>
    public override void OnSkip()
    {
    }

    protected override void OnEnter()
    {
        // Comes first: a player with this body walks even if UseCharacterEquipmentWithinDeck is
        // set.
        if (Player.DataSet.BaseCharacterId == BaseCharaId)
            WalkPlayer();
        else if (UseCharacterEquipmentWithinDeck)
            CharacterManager.I.Run(CommonEventAction.SetupCharaEquipByGettedCharas(
                BaseCharaId, own => Pop(own is null ? Describe() : Copy(own))));
        else
            Pop(Describe());
    }

    void WalkPlayer()
    {
        // MoveEventMyUserElsePopTarget reads this and then moves nobody, so the player is not
        // moved twice.
        CommonEventAction.SetPlayerByPopEventCharacter = true;
        // The offset alone loses its Z: a start of (5, 1, 3) and a Position of (2, 0, 9) lead to
        // (7, 1, 3).
        Player.MoveController.PlayAutoMove(
            CommonEventAction.PlayerPosAtEventStarted + Position with { Z = 0 },
            new MoveController.AutoMoveParam { Duration = 1, CompleteDirectionLeft = IsLeft, IsIgnoreY = false, IsPlayFootStepSE = true },
            () =>
            {
                Actor = Player;
                Finish();
            });
    }

    UserCharacter Describe()
    {
        var character = NpcRecords.Describe(BaseCharaId, LoadDefaultSkill ? FindSkills() : [.. SkillIds]);
        character.Weapon = character.AvatarWeapon = new UserEquipment { EquipmentId = WeaponId };
        character.Head = character.AvatarHead = new UserEquipment { EquipmentId = HeadId };
        character.Body = character.AvatarBody = new UserEquipment { EquipmentId = BodyId };
        return character;
    }

    /// <summary>
    /// LoadDefaultSkill, SkillIds and the stored equipment ids have no say here; all of it comes
    /// from the player's own character.
    /// </summary>
    UserCharacter Copy(UserCharacter own)
    {
        var character = NpcRecords.Describe(BaseCharaId, [.. own.SkillIds]);
        (character.Weapon, character.AvatarWeapon) = (own.Weapon, own.AvatarWeapon);
        (character.Head, character.AvatarHead) = (own.Head, own.AvatarHead);
        (character.Body, character.AvatarBody) = (own.Body, own.AvatarBody);
        return character;
    }

    List<int> FindSkills()
    {
        const int HumanTemplate = 1, LastHuman = 4_999_999;
        var tables = MasterDataManager.I;
        if (tables.MasterDataBaseCharas.Get(BaseCharaId) is not { } body)
            return [];
        // Whatever is not template 1 with an id up to 4,999,999 takes the skills whose CharaId
        // equals its SkillGroup; template 1 with id 5,000,000 does so too.
        if (body is not { TemplateId: HumanTemplate, Id: <= LastHuman })
            return [.. tables.MasterDataSkills.Values.Where(row => row.CharaId == body.SkillGroup).Select(row => row.Id)];
        // With AtkGroup 10 and SkillGroup 20, the rows of groups 10, 20, 1001 and 2001 count.
        int[] groups = [body.AtkGroup, body.SkillGroup, .. CommonSkillGroups];
        return [.. tables.MasterDataLearnSkills.Values.Where(row => groups.Contains(row.GroupId)).Select(row => row.SkillId)];
    }

    void Pop(UserCharacter model) => EventManager.I.PopNewCharacter(Position, model, TemporaryNPCID, null, IsHD, character =>
    {
        if (character != null)
        {
            Actor = character;
            // The name from the record stays if Character is null or has no name.
            character.Name = Character?.Name ?? character.Name;
            character.IsLeft = IsLeft;
            character.BaseScale = Scale;
            CommonEventAction.FadeInChara(character, FadeInTime);
        }

        // Runs without a character too, and then Actor is left as it was.
        Finish();
    });
}
