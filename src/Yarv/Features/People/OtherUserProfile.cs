namespace Yarv;

/// <summary>Who another player is. Nobody's profile can be shown yet.</summary>
public sealed class OtherUserProfile : PanelBase
{
    public static void Show(UserBase user)
    {
    }
}
