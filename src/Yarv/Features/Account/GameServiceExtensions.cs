using Engine;

namespace Yarv;

public static class GameServiceExtensions
{
    extension(GameService)
    {
        /// <summary>The player's id there. Without one, the player is asked to sign in first.</summary>
        public static bool TryGetPlayerId(out string id)
        {
            id = GameService.PlayerId;
            if (id != "")
                return true;
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.TAKEOVER_SIGNIN_ANDROID), DialogType.Yes, GameService.SignIn);
            return false;
        }
    }
}
