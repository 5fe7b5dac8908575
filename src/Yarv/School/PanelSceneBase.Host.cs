using System;
using System.Collections;
using Engine;

namespace Yarv;

// Who welcomes the player, and what is explained on the first visit.
public abstract partial class PanelSceneBase
{
    /// <summary>In front of the screen's backdrop, behind its counter.</summary>
    public const int CharacterSortingOrder = 7;

    /// <summary>Where the host stands.</summary>
    [Stored] public RectTransform? CharacterRoot;

    readonly ScreenPerson host = new();
    bool isExplaining;

    /// <summary>The host, once it is ready.</summary>
    protected Character? Character => host.Human;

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

    /// <summary>Ends when the host stands there with its face.</summary>
    protected IEnumerator CreateCharacter()
    {
        if (CharacterRoot != null)
            yield return host.Enter(CharacterId, CharacterRoot, CharacterScale, CharacterSortingOrder);
    }

    protected void DestroyCharacter() => host.Dispose();

    protected IEnumerator ExplainScene()
    {
        if (ExplainScenarioId == 0)
            yield break;
        try
        {
            yield return EventManager.I.PlayOnce(ExplainScenarioId, Explain);
        }
        finally
        {
            isExplaining = false;
        }
    }

    void Explain(Action onEnd)
    {
        isExplaining = true;
        if (IBattleScene.Running is { Panel: { } hud })
            hud.Close();
        var menu = UIManager.I.PanelGlobalMenu;
        var wasOpen = menu != null && menu.IsOpened;
        if (wasOpen)
            menu!.Close();
        TalkManager.I.StartStory(ExplainScenarioId, () =>
        {
            if (wasOpen && menu != null)
                menu.Open();
            onEnd();
        });
    }
}
