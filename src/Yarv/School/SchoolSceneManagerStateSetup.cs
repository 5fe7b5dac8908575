namespace Yarv;

/// <summary>Makes the school ready and goes on to its first place.</summary>
public sealed class SchoolSceneManagerStateSetup : SchoolSceneManagerStateBase
{
    public SchoolSceneState Next { get; set; }

    protected override void OnFirstFrame()
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        menu.CloseImmediate();
        menu.OnClickMove = Owner.OnClickMove;
        Owner.Enter(Next);
    }
}
