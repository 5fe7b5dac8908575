using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Makes the school and the player's party ready, and goes on to the first place.</summary>
public sealed class SchoolSceneManagerStateSetup : SchoolSceneManagerStateBase
{
    public SchoolSceneState Next { get; set; }

    protected override void OnFirstFrame()
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        menu.CloseImmediate();
        menu.OnClickMove = Owner.OnClickMove;
        if (UserManager.I.MyUser != null)       // nobody is there when the school is opened alone
            Rest(UserManager.I.MyUser);
        Owner.Enter(Next);
    }

    /// <summary>Nothing of the field comes into the school.</summary>
    static void Rest(MyUser user)
    {
        var player = user.MainChara;
        player.DefenseStateController.SetStateForce(DefenseState.None);
        if (player.CurrentStateType == CharacterStateType.Dying)
            player.Revive(true);
        else
            player.SetState(CharacterStateType.Idle);
        foreach (var chara in user.Charas)
        {
            chara.EnchantController?.Clear(true);
            chara.FullRecover();
            chara.WorldDepthOffset = Vector3.Zero;
        }

        player.CleanupFootIK();
        player.UpdatePositionZ();
    }
}
