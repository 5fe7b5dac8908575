/*
 * Brings a person onto the stage: finds the clothes, loads the materials, creates the character
 * and fades it in. Enter does this as a coroutine of the panel, so that several entrances can
 * overlap, while Play hands back only the wait. The two meet in the panel's PopingCharas, which
 * counts the entrances under way: Play raises it before Enter runs, Enter lowers it at its end,
 * and the panel puts off a skip while it is above 0.
 */
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Somebody comes onto the stage. Of several who come one after the other, the last waits for all.</summary>
public sealed class TalkEventPOPCHARA : TalkEventBase
{
    const float FadeTime = 0.5f;

    readonly AssetHolder<Material> material = new();
    readonly AssetHolder<Material> facialMaterial = new();
    CreateCharacterParam wanted = null!;
    string materialName = "";
    float scale = 1;

    public override IEnumerator? Play()
    {
        Panel.FileAwayRead();
        Panel.PopingCharas++;
        Panel.Run(Enter());
        return WithoutTaps(WaitForAll());
    }

    public override void Release()
    {
        material.Release();
        facialMaterial.Release();
    }

    protected override void Setup(TalkLine line)
    {
        wanted = new(line.Int(TalkLine.Param1), line.Place(), line[TalkLine.Param2] == "L");
        // Cell 7 decides for both outfit ids; -1 means not given, and FindClothes fills such an id
        // from the player's own character if it can.
        if (line.Holds(7))
            wanted = wanted with { EquipHead = line.Int(6, -1), EquipBody = line.Int(7, -1) };
        if (line.Holds(8))
            materialName = line[8];
        if (line.Holds(9))
            scale = line.Float(9);
        // The panel learns place and id already in setup, before Play has anybody created.
        Panel.SetEmptyChara(wanted.Target, wanted.BaseCharacterId);
    }

    /// <summary>In the next frame the one who follows has been counted, too.</summary>
    IEnumerator WaitForAll()
    {
        // Of three in a row, the first two end here and the third waits until the count is back at
        // 0.
        if (Controller.IsFollowedBySame)
            yield break;
        while (Panel.PopingCharas > 0)
            yield return null;
    }

    IEnumerator Enter()
    {
        try
        {
            yield return FindClothes();
            yield return LoadMaterials();
            var (isNew, guest) = (false, default(TalkHumanInformation));
            yield return Panel.CreateCharacter(
                wanted with { Material = material.Asset, FacialMaterial = facialMaterial.Asset }, (created, person) => (isNew, guest) = (created, person));
            // Only somebody newly created is scaled and faded in; a person reported as not new is
            // left as they are.
            if (!isNew || guest?.Chara is not { } chara)
                yield break;
            chara.BaseScale *= scale;
            chara.UpdatePosture();
            // Hidden at once, so that the fade below starts from nothing.
            chara.FadeOut(0);
            // The range follows the order of the enum: a place added between these two counts as
            // outside, too, and gets no fade.
            var isOutside = wanted.Target is >= TargetPosition.LeftOut1 and <= TargetPosition.RightOut5;
            yield return new WaitForCallback(done => chara.FadeIn(IsSkip || isOutside ? 0 : FadeTime, done));
        }
        finally
        {
            // Must run on early ends and failures as well, for a count left above 0 would keep
            // WaitForAll waiting and the panel's skip put off.
            Panel.PopingCharas--;
        }
    }

    /// <summary>The player's own characters come as he has dressed them.</summary>
    IEnumerator? FindClothes() => wanted is { EquipHead: not -1, EquipBody: not -1 } || LocalPlayer.User() == null
        ? null
        : CommonEventAction.SetupCharaEquipByGettedCharas(wanted.BaseCharacterId, own => wanted = wanted with
        {
            UserCharacter = own,
            EquipHead = wanted.EquipHead != -1 ? wanted.EquipHead : own.CurrentEquipmentId(EquipPositionType.Head, isAvatar: true),
            EquipBody = wanted.EquipBody != -1 ? wanted.EquipBody : own.CurrentEquipmentId(EquipPositionType.Body, isAvatar: true),
        });

    IEnumerator LoadMaterials()
    {
        if (materialName.Length == 0)
            yield break;
        yield return material.Load(AssetPath.Character.TalkMaterial.Of(materialName));
        yield return facialMaterial.Load(AssetPath.Character.TalkFacialMaterial.Of(materialName));
    }
}
