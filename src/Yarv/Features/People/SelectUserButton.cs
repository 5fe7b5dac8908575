/*
 * Shows one player's name and icon, and hands his UserBase to the callback from SetUp when
 * pressed; before SetUp, a press does nothing.
 */
using System;
using Engine;

namespace Yarv;

/// <summary>One of several players who stand on one spot.</summary>
public sealed class SelectUserButton : Component
{
    [Stored] public CharacterIcon Icon;
    [Stored] public Label UserName;

    UserBase data = null!;
    Action<UserBase>? onClick;

    public void SetUp(UserBase user, Action<UserBase> onClick)
    {
        (data, this.onClick) = (user, onClick);
        UserName.Text = user.MainChara.GetName();
        // Without character data the icon is left as it was.
        if (user.MainChara.DataSet.UserCharacter is { } character)
            Icon.SetUp(character);
    }

    public void OnClick()
    {
        if (data != null)
            onClick?.Invoke(data);
    }
}
