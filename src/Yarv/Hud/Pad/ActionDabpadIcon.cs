/*
 * Shows a skill on the ring, with its price and whether it can be used, and starts it when chosen.
 * Setup gives it the skill. The price is read again on Setup, on opening and when UpdateSp is
 * called, whereas usability is checked on each update while the ring is open.
 */
using Engine;

namespace Yarv;

/// <summary>The special skill of the character that is played, with its price.</summary>
public sealed class ActionDabpadIcon : DabpadIcon
{
    [Stored] public Label SpText;
    [Stored] public Image Icon;

    /// <summary>Lies over the icon while the skill can't be used.</summary>
    [Stored] public Image UnusableMask;

    [Stored] public Sprite UnusableSpriteNotEnoughSp;
    [Stored] public Sprite UnusableSpriteForbiddenSkill;

    ActionSkill? skill;
    /// <summary>
    /// What the images show now; null forces the next refresh to set them.
    /// </summary>
    ActionUsableType? usableType;

    public void Setup(ActionSkill item)
    {
        skill = item;
        Icon.Sprite = item.Icon;
        // The new skill may have the same usability as the last one, and would otherwise be
        // skipped by the comparison in RefreshUsable.
        usableType = null;
        UpdateSp();
    }

    /// <summary>The price may have changed.</summary>
    public void UpdateSp()
    {
        if (skill is null)
            return;
        skill.UpdateSp();
        SpText.Text = skill.UseSp.ToString();
    }

    public override void OnOpen()
    {
        base.OnOpen();
        if (!Attached)
            return;
        UpdateSp();
        RefreshUsable();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        RefreshUsable();
    }

    public override void OnSelect()
    {
        // Ignored while a character change is running, or without a local user.
        if (LocalPlayer.User() is { IsChangingChara: false })
            skill?.OnSelect();
    }

    void RefreshUsable()
    {
        // Without a skill the type is Null, which is drawn as unusable.
        var type = skill?.CheckUsable() ?? ActionUsableType.Null;
        if (type == usableType)
            return;
        usableType = type;
        EffectImage.Enabled = type == ActionUsableType.Usable;
        UnusableMask.Enabled = type != ActionUsableType.Usable;
        // Any reason but a forbidden skill gets the picture for too little SP.
        UnusableMask.Sprite = type == ActionUsableType.ForbiddenSkill ? UnusableSpriteForbiddenSkill : UnusableSpriteNotEnoughSp;
    }
}
