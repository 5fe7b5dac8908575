using System;
using System.Collections;

namespace Yarv;

/// <summary>For people who live in the field. Nobody there has anything to say yet.</summary>
public sealed class NPCAIController : AIController
{
    public override CharacterControlType CharacterType => CharacterControlType.NPC;

    public string NpcName { get; set; } = "";

    public PopupButtonController? PopupButtonController { get; private set; }

    /// <summary>The player stands near enough for a talk.</summary>
    public bool CanTalk => PopupButtonController != null && PopupButtonController!.IsValidStayEvent();

    public void SetupAI(int aiId, PopupButtonController? popUpBtnCtrl, Action? onComplete = null)
    {
        PopupButtonController = popUpBtnCtrl;
        NowOwnerType = OwnerType.Myself;
        CharacterManager.I.Run(SetupGraph(aiId, onComplete));
    }

    public IEnumerator TalkEnumrator(Character conversationPartner, int npcId, int fieldId, Action? onComplete)
    {
        onComplete?.Invoke();
        yield break;
    }

    public override string GetName() => NpcName.Length > 0 ? NpcName : Owner.Name;

    public override float GetPositionZ() => BattleDepth(BattleDepthType.NpcCharacter) ?? BattleDepthValue.Get(BattleDepthType.NpcCharacter);

    public override int GetSortingOrder() => BattleSceneManager.IsValid ? 0 : -1;
}
