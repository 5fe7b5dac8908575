using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// A button for each quest that the player is led through.
public sealed partial class PanelBattle
{
    /// <summary>Quests whose buttons have room above the cursors at the left edge. More of them get smaller.</summary>
    const float QuestNaviButtonRoom = 5.5f;

    [Stored] public SceneObject OriginalQuestNaviButton;
    [Stored] public RectTransform QuestNaviButtonRoot;
    [Stored] public QuestNaviInfomation QuestNaviInfomation;
    [Stored] public PanelBattleEnemyTarget EnemyTarget;

    /// <summary>Cursors that lead to enemies.</summary>
    readonly List<QuestCursor> navis = new(5);

    readonly List<QuestNaviButton> questNaviButtons = new(5);

    /// <summary>The ride to where the shown quest goes on.</summary>
    public void OnClickQuestFastTravelButton()
    {
        if (QuestNaviInfomation.UserOpenQuest is { } quest && IsOpenablePanel(showMessage: true))
            GlobalDataManager.I.QuestManager.QuestFastTravel(quest);
    }

    /// <summary>More about the shown quest.</summary>
    public void OnClickOpenAdventureNotebook()
    {
        if (QuestNaviInfomation.UserOpenQuest is { } quest && IsOpenablePanel(showMessage: true))
            Run(OpenNotebook(quest));
    }

    /// <summary>The main story stands first.</summary>
    public void CreateQuestNaviButton(QuestNaviModel questNaviModel)
    {
        if (questNaviButtons.Exists(button => button.Model == questNaviModel) || TimeManager.I.IsExpired(questNaviModel.Quest.ExpireAt))
            return;
        var made = Instantiate(OriginalQuestNaviButton, QuestNaviButtonRoot).Get<QuestNaviButton>()!;
        made.Setup(questNaviModel);
        made.Object.Active = true;
        questNaviButtons.Add(made);
        foreach (var button in questNaviButtons.Where(button => button.Model.Master.QuestCategory is QuestCategory.Main or QuestCategory.Story))
            button.Transform.SiblingIndex = 0;
        FitQuestNaviButtons();
    }

    public void DeleteQuestNaviButton(QuestNaviModel questNaviModel)
    {
        var index = questNaviButtons.FindIndex(button => button.Model == questNaviModel);
        if (index < 0)
            return;
        Destroy(questNaviButtons[index].Object);
        questNaviButtons.RemoveAt(index);
        FitQuestNaviButtons();
    }

    /// <summary>Draws the player's eye to a quest that has just been taken.</summary>
    /// <param name="delay">In seconds.</param>
    public void PlayQuestButtonEffect(int questId, float delay)
    {
        if (questNaviButtons.Find(button => button.Model.Quest.QuestId == questId) is { } taken)
            taken.CreateEffect(delay);
    }

    /// <summary>A quest's cursor has come: the map shows it too.</summary>
    public void AddNavi(QuestCursor cursor)
    {
        MiniMap.CreateArea(cursor);
        if (!cursor.Way.IsToEnemies)
            return;
        navis.Add(cursor);
        if (navis.Count > 1)
            return;
        cursor.UpdateCursor();
        EnemyTarget.Open(cursor.Transform.Position);
    }

    public void RemoveNavi(QuestCursor cursor)
    {
        MiniMap.DeleteArea(cursor);
        if (navis.Remove(cursor) && navis.Count == 0)
            EnemyTarget.Close(cursor.Transform.Position);
    }

    void FitQuestNaviButtons() =>
        QuestNaviButtonRoot.LocalScale = new Vector3(MathF.Min(1, QuestNaviButtonRoom / questNaviButtons.Count));

    /// <summary>Without the phone around it.</summary>
    IEnumerator OpenNotebook(UserOpenQuest quest)
    {
        using var input = FieldInput.Lock(this);
        using var playerEvent = LocalPlayer.User()!.HoldEvent(false);
        yield return UIManager.I.PreparePanel<PanelSmartPhoneAdventureNotebook>(notebook =>
        {
            notebook.MyCanvasGroup.Alpha = 0;
            notebook.SetFlavorTargetQuest(quest);
            return Setup(notebook);
        }).Attend();

        static IEnumerator Setup(PanelSmartPhoneAdventureNotebook notebook)
        {
            yield return new WaitForCallback(done => notebook.Setup(null, null, done));
        }
    }

    /// <summary>For quests that the navigation knew before the HUD was there.</summary>
    void SetupQuestNaviButton()
    {
        if (UIManager.I.PanelTargetNavi.Alive() is not { } navigation)
            return;
        foreach (var model in navigation.QuestNavis)
        {
            CreateQuestNaviButton(model);
            foreach (var cursor in model.Cursors)
                AddNavi(cursor);
        }
    }
}
