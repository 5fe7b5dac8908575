using Engine;

namespace Yarv;

/// <summary>Tells by a badge and a soft light that the character that is played has learned something.</summary>
public sealed class NewAbilityButton : Component
{
    [Stored] public YarvButton Button;

    /// <summary>Beside the badge.</summary>
    [Stored] public Image GettingImage;

    [Stored] public Image BadgeImage;
    [Stored] public Label BadgeNumber;
    [Stored] public Image LightImage;

    Tween? light;

    public void SetEnable(bool isEnable)
    {
        Button.SetEnable(isEnable);
        BadgeUpdate();
    }

    /// <summary>Counts anew what the player hasn't looked at yet. Before the lesson of abilities there is nothing to look at.</summary>
    public void BadgeUpdate() => SetBadgeCount(
        LocalPlayer.MainChara() is { } character && !AbilityController.IsBeforeLesson
            ? AbilityProductionManager.I.CountNewAbilities(character.DataSet.UserCharacterId)
            : 0);

    public void SetBadgeCount(int count)
    {
        var isOpen = count > 0 && Button.Enabled;
        BadgeNumber.Text = count.ToString();
        BadgeImage.Object.Active = count > 0;
        GettingImage.Object.Active = LightImage.Object.Active = isOpen;
        light?.Kill();
        light = isOpen ? LightImage.FadeTo(0.7f, 0.5).From(0).Loops(-1, Loop.BackAndForth) : null;
    }
}
