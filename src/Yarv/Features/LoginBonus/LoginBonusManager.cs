using Dravik;

namespace Yarv;

/// <summary>What the player gets for coming back. There is nothing to get yet.</summary>
public sealed class LoginBonusManager : Singleton<LoginBonusManager>
{
    public bool HasLoginBonus => false;

    /// <summary>The player has seen it.</summary>
    public void ClearLoginBonus()
    {
    }
}
