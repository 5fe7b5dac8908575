/*
 * Shows a character's name on a background that grows with its rank and enchant icons. Attach
 * binds the label to a character and leaves it hidden. The label doesn't move by itself:
 * TryGetPosition only works out whether and where it belongs, and SetVisibleAndPosition shows and
 * moves it. Hiding works through the alpha, so the object stays active meanwhile. FinalForCache
 * undoes the binding and releases the icons before the label goes back to its pool.
 */
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The name under a character, with the signs of what has a hold on it. Those of enemies show only to who stands near.</summary>
public sealed class LabelLevelAndName : CacheableObject
{
    /// <summary>How near, in units of the field.</summary>
    const float VisibleLength = 4;

    /// <summary>Below the feet, in the world of the interface.</summary>
    const float Gap = 0.05f;

    /// <summary>Share of the way up or down that a frame makes up.</summary>
    const float Approach = 0.2f;

    [Stored] public Label Text;
    [Stored] public Image Bg;
    [Stored] public Image RankIcon;
    [Stored] public Image ElementIcon;
    [Stored] public LoadAsyncImageSlideshow EnchantIcon;

    readonly AssetHolder<Sprite> rankIconHolder = new();
    /// <summary>
    /// Scratch list for OnChangeEnchantList, kept to avoid a new list at each change.
    /// </summary>
    readonly List<int> tempLoadingIds = new(3);
    AlphaGroup canvasGroup = null!;
    ElementTypeIconCollection? elementTypeIconCollection;
    Character? attachedCharacter;
    /// <summary>
    /// Handed to each rank icon load and replaced by its result; goes back to 0 whenever the holder
    /// is released.
    /// </summary>
    int prevRankIconId;

    /// <summary>Somebody who shows his name only to who stands near.</summary>
    bool autoChangeVisible;

    /// <summary>Somebody whose name stands elsewhere.</summary>
    bool isBoss;

    bool hasRank;

    public bool IsVisible { get; private set; }

    /// <summary>Where the label belongs. It may still be on its way there.</summary>
    public Vector3 EndPosition { get; private set; }

    /// <summary>
    /// Has to come before Attach, which otherwise leaves the element icon's sprite as it was.
    /// </summary>
    public void SetupResources(ElementTypeIconCollection elementIcons) => elementTypeIconCollection = elementIcons;

    public void Attach(Character chara)
    {
        attachedCharacter = chara;
        chara.LabelLevelAndName = this;
        UpdateText();
        chara.UpdateUiPosition(CameraManager.I);
        autoChangeVisible = chara.CharacterType == CharacterControlType.Enemy;
        isBoss = chara.EnemyCharaType.IsBoss() || chara.EnemyCharaType.IsParts();
        var element = chara.MasterEnemy?.ElementType ?? ElementType.None;
        ElementIcon.Object.Active = element != ElementType.None;
        if (element != ElementType.None && elementTypeIconCollection != null)
            ElementIcon.Sprite = elementTypeIconCollection.Get(element);
        // Starting hidden makes the first SetVisibleAndPosition put the label in place at once
        // instead of gliding from where its last owner left it.
        SetVisible(false);
        chara.EnchantController?.UpdateLabelNameEnchantIcons();
    }

    /// <summary>Name, level or rank have changed.</summary>
    public void UpdateText()
    {
        if (attachedCharacter == null)
            return;
        var type = attachedCharacter.CharacterType;
        var name = attachedCharacter.GetName();
        Text.Text = type == CharacterControlType.Enemy ? $"Lv{CharacterLevel.Shown(attachedCharacter)} {name}" : name;
        Text.Colour = type switch
        {
            CharacterControlType.User => new Color(0, 1, 1),
            CharacterControlType.NPC => new Color(0, 1, 0),
            _ => Color.White,
        };
        hasRank = type == CharacterControlType.User;
        if (hasRank)
        {
            Object.Active = !EventManager.I.IsTutorial;
            prevRankIconId = CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, attachedCharacter, prevRankIconId);
        }

        ResizeForIcon();
    }

    /// <summary>Where the label belongs, in the world of the interface. False if it isn't to be seen now.</summary>
    public bool TryGetPosition(out Vector3 position)
    {
        position = default;
        // Only enemies are held to the second half: a boss or a part of one is refused at any
        // distance, another enemy unless it is near. An NPC far away still passes.
        if (attachedCharacter == null || !attachedCharacter.IsVisible || autoChangeVisible && (isBoss || !IsNear(attachedCharacter)))
            return false;
        // Characters of the float type carry the name below themselves, others below their shadow.
        // Without a shadow position there is no place for the label, and the result is false.
        var ground = attachedCharacter.StageHitCheck.IsCheckFloatType ? attachedCharacter.PositionUI : attachedCharacter.ShadowPositionUI;
        if (ground is not { } feet)
            return false;
        position = new Vector3(attachedCharacter.PositionUI.X, feet.Y - Gap, 0);
        return true;
    }

    public void SetVisible(bool visible)
    {
        // Keeps a call in each frame from starting the slideshow over and over.
        if (visible == IsVisible)
            return;
        IsVisible = visible;
        canvasGroup.Alpha = visible ? 1 : 0;
        if (visible)
            EnchantIcon.StartSlideshow();
        else
            EnchantIcon.StopSlideshow();
    }

    /// <summary>Follows to the side at once, up and down softly.</summary>
    public void SetVisibleAndPosition(bool isVisible, Vector3 localPos)
    {
        // Read before SetVisible changes it. A label that was already visible covers a fifth of
        // the remaining height per call: from 0 towards 1 it stands at 0.2, then 0.36. One that
        // just appeared takes the full height at once.
        var wasVisible = IsVisible;
        SetVisible(isVisible);
        if (!isVisible)
            return;
        EndPosition = localPos;
        var height = wasVisible ? float.Lerp(Transform.LocalPosition.Y, localPos.Y, Approach) : localPos.Y;
        Transform.LocalPosition = localPos with { Y = height };
    }

    public void OnChangeEnchantList(List<int> iconIds)
    {
        // Works on the difference, so icons that stay aren't loaded again: with 1 and 2 shown and
        // 2 and 3 wanted, 1 is removed, 3 is added and 2 is left alone.
        EnchantIcon.GetIds(tempLoadingIds);
        foreach (var id in tempLoadingIds)
            if (!iconIds.Contains(id))
                EnchantIcon.Remove(id);
        foreach (var id in iconIds)
            if (!tempLoadingIds.Contains(id))
                EnchantIcon.Add(id, AssetPath.EnchantIcon.Of(id));
        ResizeForIcon();
    }

    public Vector2 GetSize() => Bg.RectTransform.Size;

    public bool IsOtherUser() => attachedCharacter != null && attachedCharacter.CharacterType == CharacterControlType.OtherUser;

    public override void InitForDecache()
    {
        base.InitForDecache();
        // Set directly, since SetVisible would return early on a label already marked hidden and
        // leave the alpha untouched.
        IsVisible = false;
        canvasGroup.Alpha = 0;
    }

    public override void FinalForCache()
    {
        // Another label may have been attached to the character since; its link must stay.
        if (attachedCharacter != null && ReferenceEquals(attachedCharacter.LabelLevelAndName, this))
            attachedCharacter.LabelLevelAndName = null;
        attachedCharacter = null;
        if (UIManager.IsValid && UIManager.I.PanelCharacterInformation != null)
            UIManager.I.PanelCharacterInformation!.RemoveLabelLevelAndName(this);
        (Text.Text, Text.Colour, hasRank) = ("", Color.White, false);
        ReleaseIcons();
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        canvasGroup = Get<AlphaGroup>()!;
    }

    protected override void OnDestroyed()
    {
        ReleaseIcons();
        base.OnDestroyed();
    }

    static bool IsNear(Character enemy)
    {
        // Without a main character nobody is near, so enemies' names stay hidden.
        if (LocalPlayer.MainChara() is not { } mine)
            return false;
        var place = mine.GetCenterPosition();
        return IsNear(place, enemy.GetCenterPosition()) || IsNear(place, enemy.Transform.Position);
    }

    /// <summary>
    /// Compares squares to spare the root and ignores Z. Exactly 4 units away is no longer near;
    /// offsets of 3 and 2 give 13, below 16, and are.
    /// </summary>
    static bool IsNear(Vector3 a, Vector3 b) =>
        new Vector2(a.X - b.X, a.Y - b.Y).LengthSquared() < VisibleLength * VisibleLength;

    void ReleaseIcons()
    {
        rankIconHolder.Release();
        prevRankIconId = 0;
        EnchantIcon.Cleanup();
    }

    /// <summary>
    /// Has to run after each change of the text, hasRank or the enchant icons. For a text 100 wide
    /// the background is 120; a rank makes it 152 with the text moved by 15, and an enchant icon on
    /// top makes it 179 and 25.
    /// </summary>
    void ResizeForIcon()
    {
        var hasEnchant = EnchantIcon.Count > 0;
        RankIcon.Object.Active = hasRank;
        EnchantIcon.Object.Active = hasEnchant;
        var (width, x) = (Text.PreferredWidth + 20, 0f);
        if (hasRank)
            (width, x) = (width + 32, 15);
        if (hasEnchant)
            (width, x) = (width + 27, x + 10);
        Text.RectTransform.AnchoredPosition = new Vector2(x, 0);
        Bg.RectTransform.SizeDelta = Bg.RectTransform.SizeDelta with { X = width };
    }
}
