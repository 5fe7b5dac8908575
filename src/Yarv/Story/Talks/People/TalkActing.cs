using System.Collections;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Timelines of people on the stage of a talk.</summary>
static class TalkActing
{
    /// <summary>Ends when the timeline plays, or can't be had.</summary>
    public static IEnumerator Begin(TalkHumanBase person, ActionObjectAsset actions, int actionId, string actionName)
    {
        using var loading = actions.Load(actionId, actionName, person);
        while (loading.IsLoading)
            yield return null;
        if (person == null)
            yield break;
        yield return person.SetActions(actions);
        if (person == null || !person.ActionObjectInfos.ContainsKey(actionId))
            yield break;
        person.StateParam.ActionId = actionId;
        person.SetState(CharacterStateType.SkillAttack);
    }
}
