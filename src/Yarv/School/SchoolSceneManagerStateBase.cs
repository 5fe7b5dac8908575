using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A place of the school. It builds itself when it begins, uncovers the screen, and takes all away in its exit.</summary>
public abstract class SchoolSceneManagerStateBase : StateBehaviour<SchoolSceneManager>
{
    /// <summary>The field has the old clothes on as long as the servers don't tell of the new ones.</summary>
    const int AttemptsToUpdate = 3;

    readonly AssetHolder<SceneObject> panelAsset = new();
    PanelBase? panel;

    /// <summary>A move away has covered the screen.</summary>
    public virtual void OnCompleteFadeOutChangeState()
    {
    }

    /// <summary>Nothing stands against the end of this place. No character is left half built.</summary>
    public virtual bool IsEnableChangeState() => CharacterManager.I.IsIdleHumanBuilder() && !CharacterManager.I.IsBusy();

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        if (Owner != null)
            Owner.OnMoveState = null;
        if (panel != null)
            panel!.DestroyPanel();
        panelAsset.Release();
        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.Close();
    }

    protected static void OpenMenu(SchoolSceneState place)
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        menu.ActivePlace(place);
        menu.Open();
    }

    /// <summary>Loads and makes the panel of the place.</summary>
    /// <param name="onCreated">Doesn't run if the panel can't be had: the player has read why then, and is on his way to the title.</param>
    protected IEnumerator CreatePanel<T>(Action<T> onCreated) where T : PanelBase
    {
        yield return panelAsset.LoadUITemplate(TemplateAttribute.PathOf<T>());
        if (!panelAsset.HasAsset)
            yield break;
        if (UIManager.I.PanelDabpad != null)
            UIManager.I.PanelDabpad!.Object.Active = false;
        var created = UIManager.I.CreatePanelToMain<T>(panelAsset)!;
        panel = created;
        onCreated(created);
    }

    /// <summary>For <see cref="SchoolSceneManager.OnMoveState"/>: the party puts on what has been changed here.</summary>
    protected static IEnumerator UpdateFieldCharacters()
    {
        var isUpdated = false;
        for (var i = 0; i < AttemptsToUpdate && !isUpdated; i++)
            yield return UserManager.I.MyUser.UpdateCharacters(_ => isUpdated = true);
    }

    /// <summary>Who waited unseen is back for the field.</summary>
    protected static void ShowPlayer()
    {
        if (LocalPlayer.MainChara() is not { } player)
            return;
        player.ClearHitParameter();
        player.Object.Active = true;
    }
}
