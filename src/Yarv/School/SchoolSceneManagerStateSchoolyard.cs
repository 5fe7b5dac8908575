using Dravik;
using Engine;

namespace Yarv;

/// <summary>The way out: a school that opens here leads into the field at once.</summary>
public sealed class SchoolSceneManagerStateSchoolyard : SchoolSceneManagerStateBase
{
    /// <summary>Nobody waits for characters that haven't been begun yet.</summary>
    public override void OnCompleteFadeOutChangeState() => CharacterManager.I.ClearHumanBuilderQueue();

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        if (!UIManager.IsValid || !UserManager.IsValid || !CharacterManager.IsValid)
            return;
        UIManager.I.DestroyFieldNameView();
        CharacterManager.I.Cleanup(true);
        CharacterManager.I.SetHeadScaleAllHuman(1);
        UserManager.I.Cleanup();
        var player = UserManager.I.MyUser.MainChara;
        player.Object.Active = false;
        player.ClearHitParameter();
        UIManager.I.PanelGlobalMenu!.Close();
        Assets.UnloadUnused();
    }

    protected override void OnFirstFrame()
    {
        GlobalDataManager.I.QuestManager.Reset();
        SceneManager.I.ChangeScene(SceneManager.SceneBattle);
    }
}
