/*
 * Dresses one body by painting the pieces of its clothes into an ArmorAtlas. Build fixes whether
 * it is the body for talks and hands over to Update, which compares the new clothes with the
 * former, notes the changed pieces in waiting and starts Process as a task. Process loads the
 * regions, paints piece after piece and makes the wing last. What an aborted task left in waiting
 * is taken up by the next Update. Cleanup gives back the texture, the loaded assets and the wing's
 * place in the shared atlas.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Makes the clothes of one body: a texture with all pieces, and wings where they belong to them.</summary>
public sealed class ArmorBuilder
{
    const int NormalSize = 512;
    const int HDSize = 1024;

    /// <summary>Fashion that shows what is worn by default.</summary>
    const int InvisibleHead = (int)InvisibleFashion.InvisibleFashionHead;

    const int InvisibleBody = (int)InvisibleFashion.InvisibleFashionBody;

    /// <summary>
    /// The painted pieces that come from BodyMaster. The wing isn't among them, as it is an object
    /// of its own.
    /// </summary>
    static readonly EquipArmorTextureType[] BodyTypes = [EquipArmorTextureType.Top, EquipArmorTextureType.Bottom, EquipArmorTextureType.Leg];

    readonly ArmorAtlas armorAtlas = new();
    readonly AssetHolder<EquipClearRect> equipClearRect = new();
    readonly AssetHolder<SceneObject> wingTemplate = new();

    /// <summary>Pieces that are not painted yet, also when a build was broken off.</summary>
    readonly HashSet<EquipArmorTextureType> waiting = [];

    /// <summary>
    /// Set by Update and read by Process while it runs, like the two masters.
    /// </summary>
    CharacterDataSet data = new();
    DynamicAtlas.MappingData? wingAtlasMappingData;
    Task? buildingTask;
    bool isHD;
    bool isTalk;

    /// <summary>
    /// What is really shown: after Update the default stands here in place of nothing or of
    /// invisible fashion. It changes at once, before the piece is painted.
    /// </summary>
    public MasterEquipment? HeadMaster { get; private set; }

    public MasterEquipment? BodyMaster { get; private set; }

    public Wing? Wing { get; private set; }

    /// <summary>The pieces that the last build painted, as bits by <see cref="EquipArmorTextureType"/>.</summary>
    public int ChangedTextureBit { get; private set; }

    /// <summary>Null before the first build.</summary>
    public RenderTexture? AtlasTexture => armorAtlas.EquipRenderTexture;

    /// <param name="headMaster">What the character wears by default without one; the same for the body.</param>
    /// <param name="isTalk">For the body that is seen in talks.</param>
    public Task Build(
        CharacterDataSet data, MasterEquipment? headMaster, MasterEquipment? bodyMaster, bool isHD, bool isTalk, AssetLoadPriority priority)
    {
        this.isTalk = isTalk;
        return Update(data, headMaster, bodyMaster, isHD, priority);
    }

    /// <summary>Paints only what has changed.</summary>
    public Task Update(
        CharacterDataSet data, MasterEquipment? headMaster, MasterEquipment? bodyMaster, bool isHD, AssetLoadPriority priority)
    {
        this.data = data;
        this.isHD = isHD;
        var head = Resolve(headMaster, InvisibleHead, data.DefaultHeadId);
        var body = Resolve(bodyMaster, InvisibleBody, data.DefaultBodyId);
        // Comes before the comparisons, because a new texture is empty and needs its pieces even
        // if the clothes are the same. Talks get 1024 whatever isHD says.
        var isNew = armorAtlas.Resize(isHD || isTalk ? HDSize : NormalSize);
        if (isNew || !BuilderUtil.MasterIsEquals(HeadMaster, head))
            waiting.Add(EquipArmorTextureType.Head);
        // The last condition catches a wing whose object has been destroyed meanwhile; the body is
        // then done again.
        if (isNew || !BuilderUtil.MasterIsEquals(BodyMaster, body) || Wing is not null && Wing.AttachmentObject == null)
            AwaitBody(body);
        (HeadMaster, BodyMaster) = (head, body);
        // A running build keeps its unfinished pieces in waiting, so an Update with the same
        // clothes usually restarts it for the rest. The running task is returned only when nothing
        // is left to do.
        if (waiting.Count == 0)
            return buildingTask is { Ended: false } running ? running : Task.Completed;

        // Two tasks at once would paint into the same texture and share waiting.
        Cancel();
        return buildingTask = TaskGroupManager.I.RunTask(Process(priority));
    }

    public void RemoveHead()
    {
        // Forgotten, so that a head put on later counts as a change, even the same one.
        HeadMaster = null;
        Erase(EquipArmorTextureType.Head);
    }

    public void RemoveBody()
    {
        BodyMaster = null;
        Array.ForEach(BodyTypes, Erase);
        DropWing();
    }

    public void Cancel()
    {
        // Leaves waiting as it is, so the broken work isn't lost.
        buildingTask?.Abort();
        buildingTask = null;
    }

    public void Cleanup()
    {
        // First of all, so that no running task uses what is released below.
        Cancel();
        equipClearRect.Release();
        wingTemplate.Release();
        armorAtlas.Release();
        DropWing();
        waiting.Clear();
        HeadMaster = BodyMaster = null;
    }

    static MasterEquipment? Resolve(MasterEquipment? worn, int invisibleId, int defaultId) =>
        worn is null || worn.Id == invisibleId ? MasterDataManager.I.GetMasterDataEquipment(defaultId) : worn;

    /// <summary>Pieces that the new clothes don't have keep the former ones.</summary>
    void AwaitBody(MasterEquipment? body)
    {
        waiting.Add(EquipArmorTextureType.Wing);
        // Written as "not false" so that a missing body passes too: its pieces are queued, and
        // Paint erases them. Clothes with Top but without Bottom queue the top and leave the
        // bottom alone.
        if (body is not { Top: false })
            waiting.Add(EquipArmorTextureType.Top);
        if (body is not { Bottom: false })
            waiting.Add(EquipArmorTextureType.Bottom);
        // The body for talks has no legs, and ArmorAtlas.PlaceOf would throw for them.
        if (!isTalk && body is not { Foot: false })
            waiting.Add(EquipArmorTextureType.Leg);
    }

    IEnumerator Process(AssetLoadPriority priority)
    {
        // Reset only when a build starts, so an Update without changes keeps the bits of the last
        // one.
        ChangedTextureBit = 0;
        yield return equipClearRect.Load(AssetPath.Equip.ClearRect.Of(data.TemplateId, isTalk), priority: priority);
        if (equipClearRect.Asset.Alive() is { } regions)
            foreach (var type in (EquipArmorTextureType[])[EquipArmorTextureType.Head, .. BodyTypes])
                if (waiting.Contains(type))
                    yield return Paint(type, regions, priority);
        if (waiting.Contains(EquipArmorTextureType.Wing))
            yield return MakeWing(priority);
        // Emptied even if the regions couldn't be loaded; those pieces then wait for the next
        // change.
        waiting.Clear();
    }

    /// <summary>A texture that can't be had leaves the piece as it was.</summary>
    IEnumerator Paint(EquipArmorTextureType type, EquipClearRect regions, AssetLoadPriority priority)
    {
        var master = type == EquipArmorTextureType.Head ? HeadMaster : BodyMaster;
        // Nothing worn, or a base id of -1, means bare: the piece is wiped out and nothing is
        // loaded.
        if (master is null or { TextureBaseId: -1 })
            armorAtlas.Erase(type, regions);
        else
        {
            var texture = new AssetHolder<Texture>();
            try
            {
                yield return texture.Load(
                    AssetPath.Equip.Of(master.Type, type, master.TextureBaseId, master.TextureOptId, isTalk), priority: priority);
                if (texture.HasAsset)
                    armorAtlas.Draw(data.TemplateId, type, texture.Asset!, isTalk, regions);
            }
            finally
            {
                // The atlas has its own pixels by now. The release also happens when drawing
                // throws.
                texture.Release();
            }
        }

        // Set also for a piece that was erased or whose texture was missing. A type of value 2
        // sets 1 << 2 = 4. Both steps come after the loading, so a piece aborted before that stays
        // in waiting.
        ChangedTextureBit |= 1 << (int)type;
        waiting.Remove(type);
    }

    IEnumerator MakeWing(AssetLoadPriority priority)
    {
        // The former wing goes first, so clothes without one, or whose template is missing, end up
        // with none.
        DropWing();
        if (isTalk || BodyMaster is not { Wing: not 0 })
            yield break;
        yield return wingTemplate.Load(AssetPath.Equip.WingOf(BodyMaster.Wing), priority: priority);
        var template = wingTemplate.Asset;
        if (template == null)
            yield break;

        // The wing gets 512 by 256 in HD and 256 by 128 otherwise. The mapping is kept because
        // DropWing needs it to give the place back.
        wingAtlasMappingData = AttachmentObjectManager.I.RegisterWingTexture(
            AttachmentObject.TextureOf(template), isHD ? 512 : 256, isHD ? 256 : 128);
        Wing = new Wing();
        Wing.AttachObject(AttachmentObject.Create(template, AttachmentObjectManager.I.WingAtlas, wingAtlasMappingData));
        // Starts hidden; whoever shows the character has to switch it on.
        Wing.SetActive(false);
    }

    void Erase(EquipArmorTextureType type)
    {
        // Before the first build has loaded the regions, there is nothing painted to erase.
        if (equipClearRect.HasAsset)
            armorAtlas.Erase(type, equipClearRect.Asset!);
    }

    void DropWing()
    {
        Wing?.Cleanup();
        Wing = null;
        // The manager may be gone when the game closes. Forgetting the mapping keeps a second call
        // from giving the place back twice.
        if (wingAtlasMappingData is not null && AttachmentObjectManager.IsValid)
            AttachmentObjectManager.I.UnregisterWingTexture(wingAtlasMappingData);
        wingAtlasMappingData = null;
    }
}
