/*
 * Takes a group and the name of an animation from its line and has CommonEventAction play it.
 */
namespace Yarv;

/// <summary>Scenery of the field moves.</summary>
public sealed class TalkEventPLAYEVENTANIMATIONGROUP : TalkStep
{
    int groupId;
    string animation = "";

    protected override void Setup(TalkLine line) => (groupId, animation) = (line.Int(6), line[7]);

    protected override void Do() => CommonEventAction.PlayAnime(groupId, animation);
}
