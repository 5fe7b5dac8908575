using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An ability in the list. One that is new waits under a sheet until it is tapped, and one that has risen shows by how much.</summary>
public sealed partial class AbilityListButton : CacheableObject
{
    const int LongestName = 6;
    const double ColourTime = 0.2;

    public static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    [Stored] public LoadAsyncImage AbilityIcon;

    /// <summary>In place of the icon of an ability that the character doesn't have yet, by its kind.</summary>
    [Stored] public Sprite LockSpriteNormal;

    [Stored] public Sprite LockSpriteSpecial;
    [Stored] public Label AbilityName;
    [Stored] public Label LevelText;

    /// <summary>Around abilities, and around super skills.</summary>
    [Stored] public Image IconFrameNormal;

    [Stored] public Image IconFrameSpecial;
    [Stored] public SceneObject EquipImage;

    /// <summary>The character's job can't use it.</summary>
    [Stored] public SceneObject UnavailableObject;

    Action<AbilityListButton> onClick = null!;
    MasterAbility master = null!;

    /// <summary>Taps do nothing, but for that which uncovers a new ability.</summary>
    public bool IgnoreTap { get; set; }

    public UserCharacterAbilityForDisplay UserCharacterAbilityForDisplay { get; private set; } = null!;

    public string OriginalAbilityName => master.Name;

    /// <summary>What the player knew of it when the list was made; 0 for a new ability. Those of jobs are never new.</summary>
    public int GetBeforeAbilityLevel { get; private set; }

    public int Level => Ability.AbilityLevel;

    public bool IsLevelMax => Ability.AbilityLevel == master.MaxLevel;

    /// <summary>The character has it and can equip it.</summary>
    public bool IsAquiredSuperSkill => AbilityUtils.IsSuperSkill(master) && IsUsable;

    UserCharacterAbility Ability => UserCharacterAbilityForDisplay.Ability;

    bool IsUsable => UserCharacterAbilityForDisplay.LockState == AbilityLockState.Acquired && Ability.AbilityLevel > 0;

    bool IsUnacquired => UserCharacterAbilityForDisplay.LockState is AbilityLockState.Unacquired or AbilityLockState.UnacquiredMismatchJob;

    Color RestColour => IsUsable ? Color.White : Grey;

    public void Setup(Action<AbilityListButton> onClick, UserCharacterAbilityForDisplay ability, int equippedAbilityId)
    {
        (this.onClick, UserCharacterAbilityForDisplay) = (onClick, ability);
        master = MasterDataManager.I.MasterAbilities.Get(ability.Ability.AbilityId)!;
        (Name, IgnoreTap) = (nameof(AbilityListButton), false);
        GetBeforeAbilityLevel = GradeAbility.ViewTypeOf(master) == AbilityListViewType.Job ? ability.Ability.AbilityLevel : ability.Ability.PrevLevel;
        ClearPresentation();
        UpdateEquipped(equippedAbilityId);
        var isKnown = !IsUnacquired && ability.Ability.AbilityLevel > 0;
        AbilityName.Text = isKnown ? GetDisplayAbilityName(master.Name) : "????";
        LevelText.Object.Active = isKnown;
        ShowLevel(ability.Ability.AbilityLevel);
        UnavailableObject.Active = ability.LockState is not (AbilityLockState.Acquired or AbilityLockState.Unacquired);
        ShowIcon();
    }

    public void UpdateEquipped(int equippedAbilityId) => EquipImage.Active = equippedAbilityId == master.Id;

    public void OnClick()
    {
        if (IsWaitingForTap)
            Uncover();
        else if (IgnoreTap || presentation is not null)
            return;
        else if (IsUnacquired)
            UIManager.I.OpenDialog(
                "<color=red>グレードアップ</color>するには、\n<color=red>同じキャラクター</color>を入手しましょう。", DialogType.Close, title: "グレード不足");
        else
            onClick(this);
    }

    public void TurnGrey() => AbilityIcon.Image.ColourTo(Grey, ColourTime);

    public void Light() => AbilityIcon.Image.ColourTo(Color.White, ColourTime);

    public void SetDefaultColor() => AbilityIcon.Image.ColourTo(RestColour, ColourTime);

    internal static string GetDisplayAbilityName(string name) => name.Length > LongestName ? name[..(LongestName - 1)] + "..." : name;

    void ShowIcon()
    {
        var isSpecial = AbilityUtils.IsSuperSkill(master);
        (IconFrameSpecial.Object.Active, IconFrameNormal.Object.Active) = (isSpecial, !isSpecial);
        AbilityIcon.Image.Colour = IconFrameNormal.Colour = IconFrameSpecial.Colour = RestColour;
        if (IsUnacquired)
        {
            AbilityIcon.Cleanup();
            AbilityIcon.SetSprite(isSpecial ? LockSpriteSpecial : LockSpriteNormal);
        }
        else
            AbilityIcon.LoadAsync(AssetPath.Ability.IconTypeOf(master.IconId));
    }

    void ShowLevel(int level) => LevelText.Text = LevelName(level);

    string LevelName(int level) => level == master.MaxLevel ? "MAX" : $"Lv {level}";
}
