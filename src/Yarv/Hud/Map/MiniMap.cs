using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// The map in the corner: the pictures of all fields around the player's character joined to one, a sign for each thing that matters, and the
/// name of the place.
/// </summary>
public sealed class MiniMap : BehaviourBase
{
    /// <summary>Share of the way to the character that a frame makes up.</summary>
    const float Approach = 0.1f;

    /// <summary>Around the character; fields that it touches are shown.</summary>
    static readonly Vector2 LoadRange = new(200, 100);

    /// <summary>The template of each field's picture.</summary>
    [Stored] public RawImage MiniMapRawImage;

    [Stored] public RectTransform Display;
    [Stored] public SceneObject MinimapIcon;
    [Stored] public SceneObject MinimapArea;
    [Stored] public RectTransform CharacterRoot;
    [Stored] public Label FieldName;
    [Stored] public Sprite MyCharacterIconTex;
    [Stored] public Sprite OtherCharacterIconTex;

    /// <summary>By place in a dungeon's party.</summary>
    [Stored] public Sprite[] OtherCharacterDungeonIconText = [];

    [Stored] public Sprite EnemyIconTex;
    [Stored] public Sprite WarpboxTex;
    [Stored] public Sprite CollectionTex;
    [Stored] public Sprite HealSprite;

    /// <summary>Units of the field from left to right.</summary>
    [Stored] public float ZoomSize = 64;

    readonly List<FieldImage> images = [];
    readonly List<MiniMapIcon> icons = [];
    readonly CachedObjectPool<MiniMapIcon> iconPool = new(1, 50);
    readonly List<MiniMapArea> areas = [];
    readonly CachedObjectPool<MiniMapArea> areaPool = new(1, 10);
    Character? playerCharacter;
    ProvinceMiniMapData? provinceMiniMapData;
    Vector2 centre;

    /// <summary>To be called when a field has been built.</summary>
    /// <param name="provinceMapData">Where the fields around it lie; null where there are none.</param>
    public void Setup(Character player, string fieldName, ProvinceMiniMapData? provinceMapData)
    {
        foreach (var icon in icons)
            icon.Cache();
        icons.Clear();
        playerCharacter = player;
        provinceMiniMapData = provinceMapData;
        CreateIcon(player);
        centre = FindGround(player);
        SetFieldName(fieldName);
    }

    /// <summary>Shows a sign for something, or brings its sign up to date.</summary>
    public void CreateIcon(BaseEvent obj)
    {
        var icon = icons.Find(known => known.Target == obj);
        if (icon == null)
        {
            icon = CacheableObject.InstantiateOrDequeue<MiniMapIcon>(iconPool, MinimapIcon, CharacterRoot)!;
            icon.SetupTarget(obj);
            icons.Add(icon);
        }

        var (sprite, scale) = LooksOf(icon);
        icon.Image.Sprite = sprite;
        icon.Image.SetNativeSize();
        (icon.Transform.LocalRotation, icon.Transform.LocalScale) = (Quaternion.Identity, new Vector3(scale));
        icon.Object.Active = IsShown(icon);
    }

    public void DeleteIcon(BaseEvent obj)
    {
        var index = icons.FindIndex(icon => icon.Target == obj);
        if (index < 0)
            return;
        icons[index].Cache();
        icons.RemoveAt(index);
    }

    /// <summary>The player goes on as another character.</summary>
    public void CharaChengeIcon(Character before, Character after)
    {
        if (ReferenceEquals(playerCharacter, before))
            playerCharacter = after;
        if (before.MiniMapIcon != null)
            before.MiniMapIcon.SetupTarget(after);
    }

    /// <summary>Shows where a quest's cursor leads.</summary>
    public void CreateArea(QuestCursor cursor)
    {
        var area = CacheableObject.InstantiateOrDequeue<MiniMapArea>(areaPool, MinimapArea, CharacterRoot)!;
        area.Setup(cursor);
        areas.Add(area);
    }

    public void DeleteArea(QuestCursor cursor)
    {
        var index = areas.FindIndex(area => ReferenceEquals(area.QuestCursor, cursor));
        if (index < 0)
            return;
        areas[index].Cache();
        areas.RemoveAt(index);
    }

    public void SetFieldName(string name) => FieldName.Text = string.IsNullOrEmpty(name) ? "？？？" : name;

    /// <summary>Adds the picture of a field that somebody else holds.</summary>
    /// <param name="spaceRect">What it covers of the world.</param>
    public void EntryField(int id, Texture texture, Rect spaceRect) => Add(id, spaceRect).Show(texture);

    public void RemoveField(int id)
    {
        var index = images.FindIndex(image => image.FieldId == id);
        if (index < 0)
            return;
        images[index].Release();
        images.RemoveAt(index);
    }

    public void Cleanup()
    {
        images.ForEach(static image => image.Release());
        images.Clear();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        iconPool.CreateHangingRootObject(Transform);
        areaPool.CreateHangingRootObject(Transform);
        MiniMapRawImage.Object.Active = false;
    }

    protected override void OnLateFrame()
    {
        if (playerCharacter == null)
            return;
        LoadFieldsAround(playerCharacter.Transform.Position);
        centre = Vector2.Lerp(centre, FindGround(playerCharacter), Approach);
        var size = Display.Size;
        var window = Rect.Around(centre, new Vector2(ZoomSize, ZoomSize * size.Y / size.X));
        foreach (var image in images)
            image.ShowPart(window);
        foreach (var icon in icons)
            icon.Follow(centre, size.X / ZoomSize);
        foreach (var area in areas)
            area.Follow(centre, size.X / ZoomSize);
    }

    /// <summary>The ground below the character, so that the map stays calm when it jumps.</summary>
    static Vector2 FindGround(Character character)
    {
        var place = character.Transform.Position;
        return character.GetRaycastHitForShadow() is { } hit ? hit.Point : new Vector2(place.X, place.Y);
    }

    /// <summary>Enemies only show where they are wanted for a quest, or in a rush.</summary>
    static bool IsShown(MiniMapIcon icon) =>
        icon.DispType != MiniMapIconDispType.Enemy || icon.Target.Alive() is not Character { SpawnModel: { } enemy }
        || BattleSceneManager.I.RushState != RushState.End || GlobalDataManager.I.QuestManager.IsQuestTargetEnemy(enemy.EnemyId);

    (Sprite Sprite, float Scale) LooksOf(MiniMapIcon icon) => icon.DispType switch
    {
        MiniMapIconDispType.Myself => (MyCharacterIconTex, 1),
        MiniMapIconDispType.OtherUser when FindPartyIndex(icon.Target) is >= 0 and var index && index < OtherCharacterDungeonIconText.Length =>
            (OtherCharacterDungeonIconText[index], 1),
        MiniMapIconDispType.OtherUser => (OtherCharacterIconTex, 0.5f),
        MiniMapIconDispType.Enemy => (EnemyIconTex, 0.8f),
        MiniMapIconDispType.Collection => (CollectionTex, 0.8f),
        MiniMapIconDispType.Heal => (HealSprite, 0.8f),
        _ => (WarpboxTex, 0.8f),
    };

    static int FindPartyIndex(BaseEvent? target) =>
        MmoManager.I.CurrentRoomType == RoomType.Dungeon && target is Character { Controller: NetworkController controller }
            ? GlobalDataManager.I.DungeonManager.FindIndexMember(controller.UserID)
            : -1;

    void LoadFieldsAround(Vector3 place)
    {
        if (provinceMiniMapData == null)
            return;
        var range = Rect.Around(new Vector2(place.X, place.Y), LoadRange);
        foreach (var data in provinceMiniMapData.FieldMiniMapDatas)
        {
            var isShown = FindImage(data.FieldId) is not null;
            if (isShown && !range.Overlaps(data.FieldRect))
                RemoveField(data.FieldId);
            else if (!isShown && range.Overlaps(data.FieldRect))
                Add(data.FieldId, data.FieldRect).Load();
        }
    }

    FieldImage? FindImage(int id)
    {
        foreach (var image in images)
            if (image.FieldId == id)
                return image;
        return null;
    }

    FieldImage Add(int id, Rect spaceRect)
    {
        if (FindImage(id) is { } known)
            return known;
        var picture = Instantiate(MiniMapRawImage, MiniMapRawImage.Transform.Parent);
        picture.Transform.SiblingIndex = MiniMapRawImage.Transform.SiblingIndex;
        var made = new FieldImage(id, picture, spaceRect);
        images.Add(made);
        return made;
    }

    /// <summary>The picture of one field.</summary>
    sealed class FieldImage(int fieldId, RawImage picture, Rect spaceRect)
    {
        readonly AssetHolder<Texture> holder = new();

        public int FieldId => fieldId;

        public void Load() => holder.Load(AssetPath.FieldData.MiniMap.Of(fieldId), Show);

        public void Show(Texture texture)
        {
            if (picture == null)
                return;
            picture.Texture = texture;
            picture.Object.Active = true;
        }

        /// <param name="window">What the map shows of the world. Nothing is drawn outside of the field.</param>
        public void ShowPart(Rect window) => picture.Uv = new Rect(
            (window.X - spaceRect.X) / spaceRect.Width, (window.Y - spaceRect.Y) / spaceRect.Height,
            window.Width / spaceRect.Width, window.Height / spaceRect.Height);

        public void Release()
        {
            if (picture != null)
                EngineObject.Destroy(picture.Object);
            holder.Release();
        }
    }
}
