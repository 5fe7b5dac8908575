/*
 * Fills one button for a party member who could step in. Setup binds the character to Owner and
 * loads face, weapon icon, gauges and bonus icons; SetupOnOpen and RefreshButtonColor later renew
 * only what changes during play. Release clears Owner, and the refreshing methods check it for
 * null, so they can also run on a button without a character.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A character of the party who could step in: face, weapon, strength left, and what a running event gives.</summary>
public sealed class CharacterChangeButton : CharacterIcon
{
    const double ColorTime = 0.1;

    [Stored] public Image HpGauge;
    [Stored] public Image? SpGauge;

    /// <summary>The signs of an event's gifts stand below it in a row.</summary>
    [Stored] public Transform BonusRoot;

    public Human? Owner { get; private set; }

    /// <summary>
    /// Read from the owner's data at each use, so the background follows a change of weapon at the
    /// next opening, while the weapon icon is loaded only in Setup.
    /// </summary>
    WeaponType Weapon => Owner == null ? WeaponType.None : (WeaponType)Owner.DataSet.UserCharacter.GetEquippedWeaponType();

    public void Setup(Human character)
    {
        Owner = character;
        SetUserCharacter(character.DataSet.UserCharacter!);
        CharacterFaceIcon.Texture = character.GetFaceIcon(false);
        CharacterFaceIcon.Enabled = true;
        if (Background != null)
            Background.Colour = GetWeaponColor();
        LoadWeaponTypeIcon(Weapon);
        UpdateGauge();
        ShowBonuses(character.DataSet.UserCharacterId);
    }

    /// <summary>The ring opens: all is brought up to date.</summary>
    public void SetupOnOpen()
    {
        if (Background != null)
            Background.Colour = GetWeaponColor();
        if (Owner != null)
            RefreshColor(Owner.IsDead());
        UpdateGauge();
        // This only shows or hides the row; its icons are those that the last Setup made.
        BonusRoot.Object.Active = GlobalDataManager.IsValid && GlobalDataManager.I.IsBonusEventSeason();
    }

    /// <param name="isCoolTime">Nobody can step in for a while.</param>
    public void RefreshButtonColor(bool isCoolTime)
    {
        // During the cool time the living get the dead colour too; afterwards only the dead keep
        // it.
        if (Owner != null)
            CharacterFaceIcon.ColourTo(isCoolTime || Owner.IsDead() ? DeadColor : Color.White, ColorTime);
    }

    /// <summary>The dead have none.</summary>
    public Color GetWeaponColor()
    {
        if (Owner == null)
            return Color.White;
        return Owner.IsDead() ? Color.Black : WeaponTypeColor.GetWeaponTypeColor(Weapon);
    }

    public override void Release()
    {
        base.Release();
        Owner = null;
    }

    void UpdateGauge()
    {
        if (Owner == null)
            return;
        // The cast keeps the fraction: 50 of 200 gives 0.25, where whole numbers would give 0.
        HpGauge.FillAmount = (float)Owner.Hp / Owner.MaxHp;
        if (SpGauge != null)
            SpGauge.FillAmount = (float)Owner.Sp / Owner.MaxSp;
    }

    void ShowBonuses(long userCharaId)
    {
        const float width = 44;
        // Setup may run again for another character, so the earlier icons go first, even if no new
        // ones follow.
        foreach (var old in BonusRoot.Children)
            Destroy(old.Object);
        if (!GlobalDataManager.IsValid || !GlobalDataManager.I.CharaBonuses.TryGetValue(userCharaId, out var bonus))
            return;
        for (var i = 0; i < bonus.Bonuses.Count; i++)
        {
            var image = new SceneObject("Bonus", BonusRoot) { Layer = Object.Layer }.Add<Image>();
            image.HitTest = false;
            image.RectTransform.SizeDelta = new Vector2(width, width);
            // Centres the row on the root: three icons stand at -44, 0 and 44, two at -22 and 22.
            // Dividing by 2f keeps the half that an even count needs.
            image.RectTransform.AnchoredPosition = new Vector2(width * (i - (bonus.Bonuses.Count - 1) / 2f), 0);
            var icon = image.Add<LoadAsyncImage>();
            var id = bonus.Bonuses[i].IconId;
            icon.LoadAsync(AssetPath.SkillInfoIcon.Of(id));
        }
    }
}
