using Engine;

namespace Yarv;

/// <summary>The player of this program and the character that is played. What is missing or destroyed is null here.</summary>
static class LocalPlayer
{
    public static MyUser? User() => UserManager.IsValid && UserManager.I.MyUser != null ? UserManager.I.MyUser : null;

    public static Character? MainChara()
    {
        var user = User();
        return user != null && user.MainChara != null ? user.MainChara : null;
    }

    /// <summary>A story or talk goes on.</summary>
    public static bool IsInEvent
    {
        get
        {
            var user = User();
            return user != null && user.IsEvent;
        }
    }

    /// <summary>The character that is played strikes, or is on its way to whom it will.</summary>
    public static bool IsFighting => MainChara() is { } player && player.Controller.Alive() is UserAutoController { IsFighting: true };

    /// <summary>The HUD, while there is one.</summary>
    public static PanelBattle? Hud() => BattleSceneManager.IsValid && BattleSceneManager.I.Panel != null ? BattleSceneManager.I.Panel : null;

    /// <summary>Tells where the player is, as the program's option --begin takes it.</summary>
    /// <param name="verb">What he does there.</param>
    public static void LogPlace(string verb)
    {
        if (MainChara() is not { } player)
            return;
        var place = player.Transform.LocalPosition;
        Log.Info($"The player {verb} at {StageManager.CurrentFieldId},{place.X:F1},{place.Y:F1}");
    }

    public static bool IsMain(BaseObject? target) => target != null && ReferenceEquals(target, MainChara());
}
