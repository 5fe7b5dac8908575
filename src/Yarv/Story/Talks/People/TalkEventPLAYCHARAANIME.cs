/*
 * Has a person found by id play a named action and waits only until it has started, whereas
 * TalkEventPLAYACTION waits for the end.
 */
using System.Collections;

namespace Yarv;

/// <summary>Somebody plays a timeline, whose name can differ for girls and boys.</summary>
public sealed class TalkEventPLAYCHARAANIME : TalkEventBase
{
    readonly ActionObjectAsset actions = new();
    int characterId;
    string action = "";

    /// <summary>
    /// The id is the part before the first "@": "123@wave" gives 123.
    /// </summary>
    public override IEnumerator? Play() => Panel.GetTalkHuman(characterId) is { } person
        ? WithoutTaps(TalkActing.Begin(person, actions, new TalkLine(action.Split('@')).Int(0), NameFor(person)))
        : null;

    public override void Release() => actions.Release();

    protected override void Setup(TalkLine line) => (characterId, action) = (line.Int(TalkLine.Param1), line[TalkLine.Param2]);

    /// <summary>
    /// Gender times 1000 goes into the name, so 2 gives "2000"; without a master character the mark
    /// is replaced by nothing.
    /// </summary>
    string NameFor(TalkHumanBase person) => action.Replace("[sex]", $"{person.DataSet.MasterBaseCharacter?.Gender * 1000}");
}
