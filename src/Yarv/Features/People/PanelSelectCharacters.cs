using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

/// <summary>Lets the player choose among those who stand where he tapped. One alone is shown at once.</summary>
public sealed class PanelSelectCharacters : PanelBase
{
    /// <summary>Null while nobody's profile is shown.</summary>
    public OtherUserProfile? OtherUserProfileWindow => null;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <param name="targetPosition">In the field.</param>
    public void OpenSelectCharactersUI(IReadOnlyList<UserBase> users, Vector3 targetPosition)
    {
        if (users.Count > 0)
            OtherUserProfile.Show(users[0]);
    }
}
