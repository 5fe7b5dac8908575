/*
 * Has TalkSound handle its sound as SE, in the Event group.
 */
namespace Yarv;

public sealed class TalkEventSE : TalkSound
{
    protected override SoundType Type => SoundType.SE;

    protected override int Group => SoundGroup.Event;
}
