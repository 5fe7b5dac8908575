/*
 * Enter first decides who comes. If the player's main character has the wanted id and IsForced is
 * false, he takes the script's name and walks to the place. Otherwise equipment and material are
 * made ready, EventManager pops a new character, and Greet names him and fades him in. Derived
 * commands shift the cells with SkippedCells, change CharacterId or FadeTime after the base Setup,
 * or adjust the newcomer in OnPopped.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Brings somebody into the field and gives him a name in the script. The player's own character walks to the place instead, unless a second
/// one is wanted.
/// </summary>
public class TalkEventPOPCHARAINGAMEBASE : TalkEventBase
{
    const float WalkTime = 1;

    readonly AssetHolder<Material> material = new();
    readonly List<int> skills = [];
    string name = "";
    string materialName = "";
    bool usesDeckEquipment;
    bool isHD;
    /// <summary>
    /// Tells Greet that the talk has let go, so that a character who arrives later is deleted
    /// instead of staying in the field.
    /// </summary>
    bool isReleased;
    Vector2 place;
    (int Weapon, int Body, int Head) equipment;
    Character? popped;

    protected int CharacterId { get; set; }

    protected float FadeTime { get; set; } = 0.5f;

    /// <summary>The command has cells of its own between the name and the place.</summary>
    protected virtual int SkippedCells => 0;

    /// <summary>A second one comes although the player's own character is of that body.</summary>
    protected virtual bool IsForced => false;

    public sealed override IEnumerator Play() => WithoutTaps(Enter());

    public sealed override void Release()
    {
        isReleased = true;
        material.Release();
        // He is deleted by a handler on OnReleaseLast, not here.
        if (popped != null)
            Controller.OnReleaseLast += () => EventManager.I.DeletePopEventChara(popped);
    }

    protected override void Setup(TalkLine line)
    {
        CharacterId = line.Int(TalkLine.Param1);
        (usesDeckEquipment, isHD, name) = (line.Flag(TalkLine.Param2), line.Flag(TalkLine.Param3), line[TalkLine.Value]);
        // With SkippedCells 0 the place is in cells 7 and 8, the equipment in 9 to 11, the
        // material in 12 and the skills from 13 on; with 1, each moves up by one.
        var cell = 7 + SkippedCells;
        place = new Vector2(line.Float(cell), line.Float(cell + 1));
        if (line.Holds(cell + 4))
            equipment = (line.Int(cell + 2), line.Int(cell + 3), line.Int(cell + 4));
        if (line.Holds(cell + 5))
            materialName = line[cell + 5];
        // The last cell is not read as a skill: of 16 cells, 13 and 14 are taken and 15 is left.
        for (var skill = cell + 6; skill < line.Cells.Length - 1; skill++)
            skills.Add(line.Int(skill));
    }

    /// <summary>Somebody new stands there, still unseen.</summary>
    protected virtual void OnPopped(Character character)
    {
    }

    IEnumerator Enter()
    {
        if (!IsForced && LocalPlayer.MainChara() is { } own && own.DataSet.MasterBaseCharacter?.Id == CharacterId)
        {
            CommonEventAction.SetPlayerByPopEventCharacter = true;
            Controller.Charas[name] = own;
            yield return new WaitForCallback(done => own.MoveController.PlayAutoMove(
                CommonEventAction.PlayerPosAtEventStarted + new Vector3(place, 0),
                new MoveController.AutoMoveParam { Duration = IsSkip ? 0 : WalkTime, IsPlayFootStepSE = true, IsIgnoreY = false, CompleteDirectionLeft = false },
                done));
            // The player's own character is not kept in popped, so Release does not have him
            // deleted.
            yield break;
        }

        // This has to end before the pop, because Record reads the equipment and skills that Dress
        // fills in.
        if (usesDeckEquipment)
            yield return CommonEventAction.SetupCharaEquipByGettedCharas(CharacterId, Dress);
        if (materialName.Length > 0)
            yield return material.Load(AssetPath.Character.TalkMaterial.Of(materialName));
        yield return new WaitForCallback(done => EventManager.I.PopNewCharacter(
            new Vector3(place, 0), Record(), 0, material.Asset, isHD, character =>
            {
                Greet(character);
                // Called even if Greet got nobody or deleted him, or the talk would wait forever.
                done();
            }));
    }

    void Greet(Character? character)
    {
        if (character == null)
            return;
        if (isReleased)
        {
            EventManager.I.DeletePopEventChara(character);
            return;
        }

        popped = Controller.Charas[name] = character;
        // Comes before the fade, so that a change such as the size in TalkEventPOPNPCINGAME is
        // made before he is seen.
        OnPopped(character);
        CommonEventAction.FadeInChara(character, IsSkip ? 0 : FadeTime);
    }

    void Dress(UserCharacter? own)
    {
        if (own is null)
            return;
        // The line's weapon stays. Body and head come from the user's own character, the avatar
        // piece first, and the line's id serves where he has neither.
        equipment = (equipment.Weapon, (own.AvatarBody ?? own.Body)?.EquipmentId ?? equipment.Body, (own.AvatarHead ?? own.Head)?.EquipmentId ?? equipment.Head);
        skills.AddRange(own.SkillIds);
    }

    UserCharacter Record()
    {
        // Each piece is used as both the real and the avatar equipment; an id of 0 or less gives
        // none.
        var (weapon, body, head) = (Piece(equipment.Weapon), Piece(equipment.Body), Piece(equipment.Head));
        return new UserCharacter
        {
            BaseCharaId = CharacterId, Weapon = weapon, AvatarWeapon = weapon, Body = body, AvatarBody = body, Head = head, AvatarHead = head, SkillIds = skills,
        };

        static UserEquipment? Piece(int id) => id > 0 ? new UserEquipment { EquipmentId = id } : null;
    }
}
