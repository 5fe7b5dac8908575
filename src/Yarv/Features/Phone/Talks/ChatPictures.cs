/*
 * Loads and keeps the pictures that a chat script needs, for views to look up by character or by
 * line. Load is a coroutine that fetches first the stamps and then the faces, skipping what is
 * already there. Each request goes through Keep, which records the reference in a shared list, so
 * that Release can give all of them back. Until a picture has arrived, FaceOf and StampOf return
 * null.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The faces and stamps of all chats that a view shows. They come one after the other, and stay until they are released.</summary>
public sealed class ChatPictures
{
    readonly Dictionary<int, Texture> faces = [];
    readonly Dictionary<(MessageType Kind, int Id), Sprite> stamps = [];
    readonly List<AssetRef> taken = [];

    /// <summary>What arrives after a release was meant for a chat that is gone.</summary>
    int releases;

    /// <summary>Null for somebody without a face.</summary>
    public Texture? FaceOf(int baseCharacter) => faces.GetValueOrDefault(baseCharacter);

    /// <summary>
    /// The kind is part of the key, as an enemy and an item may have the same number.
    /// </summary>
    public Sprite? StampOf(ChatEvent line) => stamps.GetValueOrDefault((line.MessageType, line.Number));

    public IEnumerator Load(ChatScript script)
    {
        foreach (var line in script.Events)
            if (line.MessageType is MessageType.Stamp or MessageType.EnemyStamp or MessageType.ItemStamp && StampOf(line) == null)
                yield return LoadStamp(line.MessageType, line.Number);
        foreach (var id in FacesIn(script))
            if (!faces.ContainsKey(id) && MasterDataManager.I.MasterDataBaseCharas.Get(id) is { } character)
                yield return IconManager.LoadTexture(
                    AssetPath.Character.FaceIcon.Of(character),
                    Keep<Texture>(face => faces.TryAdd(id, face)));
    }

    public void Release()
    {
        releases++;
        taken.ForEach(static picture => picture.Release());
        taken.Clear();
        faces.Clear();
        stamps.Clear();
    }

    /// <summary>
    /// Speakers, and those named in member lines who may never speak; each id comes once, and 0 is
    /// dropped.
    /// </summary>
    static IEnumerable<int> FacesIn(ChatScript script) => script.Events.Select(static line => line.BaseCharaId)
        .Concat(script.Events.Where(static line => line.MessageType == MessageType.SettingMember).Select(static line => ChatMembers.Read(line.Text))
            .SelectMany(static members => members.Owners.Concat(members.Receivers)))
        .Where(static id => id > 0).Distinct();

    /// <summary>Null if there is nothing to wait for.</summary>
    AssetBundleLoading? LoadStamp(MessageType kind, int id)
    {
        if (kind == MessageType.Stamp)
            return IconManager.LoadSprite(
                AssetPath.SmartPhoneStamp.Of(id),
                Keep<Sprite>(stamp => stamps.TryAdd((kind, id), stamp)));
        // These icons arrive as textures and are wrapped in a sprite, since stamps holds only
        // sprites.
        var keep = Keep<Texture>(icon => stamps.TryAdd((kind, id), new Sprite(icon, icon.Width)));
        // An item of another category loads nothing, and StampOf stays null for it.
        return kind == MessageType.EnemyStamp ? IconManager.LoadIconEnemy(id, keep) : ItemIds.Category(id) switch
        {
            ItemCategory.Item => IconManager.LoadIconAllItems(id, keep),
            ItemCategory.Equipment => IconManager.LoadIconEquip(id, keep),
            ItemCategory.Food => IconManager.LoadIconFood(id, keep),
            _ => null,
        };
    }

    Action<AssetRef<T>?> Keep<T>(Action<T> onArrived) where T : EngineObject
    {
        // Remembers the count at the time of the request. If it was 0 and Release has made it 1
        // before the picture arrives, the picture is given back at once and not stored.
        var before = releases;
        return picture =>
        {
            if (picture is null)
                return;
            if (before != releases)
            {
                picture.Release();
                return;
            }

            // Recorded even if TryAdd then finds the key taken, so this reference is released as
            // well.
            taken.Add(picture);
            onArrived(picture.Asset);
        };
    }
}
