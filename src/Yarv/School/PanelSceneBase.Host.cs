using System.Collections;
using Engine;

namespace Yarv;

// Who welcomes the player, and what is explained on the first visit.
public abstract partial class PanelSceneBase
{
    /// <summary>In front of the screen's backdrop, behind its counter.</summary>
    const int CharacterSortingOrder = 7;

    /// <summary>Where the host stands.</summary>
    [Stored] public RectTransform? CharacterRoot;

    bool isExplaining;

    /// <summary>Base character of the host; 0 for none.</summary>
    protected virtual int CharacterId => 0;

    protected virtual float CharacterScale => 0;

    /// <summary>Played when the player opens the screen for the first time; 0 for none.</summary>
    protected virtual int ExplainScenarioId => 0;

    protected static IEnumerator WaitWhileFading()
    {
        while (ScreenTransitionManager.I.IsFading)
            yield return null;
    }

    protected IEnumerator CreateCharacter()
    {
        if (CharacterId != 0 && CharacterRoot != null && IHostStage.Current is { } stage)
            yield return stage.Enter(CharacterId, CharacterRoot, CharacterScale, CharacterSortingOrder);
    }

    protected void DestroyCharacter()
    {
        if (CharacterRoot != null)
            IHostStage.Current?.Leave(CharacterRoot);
    }

    protected IEnumerator ExplainScene()
    {
        if (ExplainScenarioId == 0 || IStoryPlayer.Current is not { } story)
            yield break;
        var isNew = false;
        yield return story.CheckNotPlayVistrel(ExplainScenarioId, notPlayed => isNew = notPlayed);
        if (!isNew)
            yield break;

        isExplaining = true;
        try
        {
            if (IBattleScene.Running is { Panel: { } hud })
                hud.Close();
            var menu = UIManager.I.PanelGlobalMenu;
            var wasOpen = menu != null && menu.IsOpened;
            if (wasOpen)
                menu!.Close();
            yield return story.PlayStory(ExplainScenarioId);
            if (wasOpen && menu != null)
                menu.Open();
            yield return story.RegistVistrelHistory(ExplainScenarioId);
        }
        finally
        {
            isExplaining = false;
        }
    }
}
