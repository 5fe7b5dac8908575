using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who welcomes the player, and what is explained on the first visit.
public abstract partial class PanelSceneBase
{
    /// <summary>In front of the screen's backdrop, behind its counter.</summary>
    public const int CharacterSortingOrder = 7;

    const float OutlineSize = 1;
    const int OutlineTextureSize = 1024;

    /// <summary>Where the host stands.</summary>
    [Stored] public RectTransform? CharacterRoot;

    CharacterBuildEntry? host;
    bool isExplaining;

    /// <summary>The host, once it is ready.</summary>
    protected Character? Character { get; private set; }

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
        if (CharacterRoot == null || CharacterBuilder.GetMasterBaseChara(CharacterId) is not { } person)
            yield break;
        DestroyCharacter();
        var entry = host = CharacterManager.I.EnqueueTalkHumanBuild(new TalkHumanBuilder(person), TeamID.Character);
        while (entry.IsProcessing)
            yield return null;
        if (entry.Character is not TalkHuman human)
            yield break;

        human.IsIgnoreCulling = true;       // the field's camera doesn't see it
        human.Setup();
        human.SetupOutline(OutlineSize, OutlineTextureSize);
        human.FacialController!.ResetDefaultExpression();
        while (!entry.IsCanceled && !human.FacialController.IsCompleteSetup)
            yield return null;
        if (!entry.IsCanceled)
            PutOnStage(Character = human);
    }

    /// <summary>Gives the host back to the manager: nobody may be destroyed along with a screen.</summary>
    protected void DestroyCharacter()
    {
        if (CharacterManager.IsValid)
        {
            if (Character != null)
                Character.Transform.SetParent(CharacterManager.I.Transform);
            host?.Cancel();
        }

        (host, Character) = (null, null);
    }

    void PutOnStage(Character character)
    {
        character.Transform.SetParent(CharacterRoot, keepWorld: false);
        character.Transform.LocalPosition = Vector3.Zero;
        character.BaseScale = CharacterScale;
        character.UpdatePosture();
        character.FadeIn(0);
        character.SetSortingLayerId(SortingLayerID.UI);
        character.SetSortingOrder(CharacterSortingOrder);
        character.Object.SetLayer(LayerID.UI, children: true);
    }

    protected IEnumerator ExplainScene()
    {
        if (ExplainScenarioId == 0)
            yield break;
        var isNew = false;
        yield return new WaitForCallback(done => EventManager.I.CheckNotPlayVistrel(ExplainScenarioId, notPlayed =>
        {
            isNew = notPlayed;
            done();
        }));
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
            yield return new WaitForCallback(done => TalkManager.I.StartStory(ExplainScenarioId, done));
            if (wasOpen && menu != null)
                menu.Open();
            yield return EventManager.I.RegistVistrelHistory(new VistrelHistory { Id = ExplainScenarioId, IsRead = true });
        }
        finally
        {
            isExplaining = false;
        }
    }
}
